/*
 * Defines the actions by which the calls about one request reach the store: its record, its
 * matching homes, the marks on them and its agents. Each call has a request, a success and a
 * failure action. The request action carries what was asked, so that reducers can drop data of
 * another question before the answer arrives.
 */
import type { AgentItem } from '../../agent/types';
import { pageOf, readAgent, readMatchedHome, readRequestWithStatistics } from '../../core/http/readers';
import { dataAction, defineAction } from '../../core/store/actions';
import { answerlessTypes, pageRequestTypes, recordRequestTypes } from '../../core/store/requestTypes';
import type { BuyerRequestRecord, BuyerStatus, MatchedAdvertisement, MatchType } from '../types';

/** `question` is the request's id. */
export const viewRequestTypes = recordRequestTypes<BuyerRequestRecord, { question: number }>(
  readRequestWithStatistics,
  'REQUEST_VIEW_REQUEST_REQUEST',
  'REQUEST_VIEW_REQUEST_SUCCESS',
  'REQUEST_VIEW_REQUEST_FAILURE',
);

/** The homes of one match type, optionally with one status only. Without a type, all homes with that status. */
export interface MatchesQuestion {
  requestId: number;
  /**
   * Null asks for the marked homes of all types, which have an address of their own that ends in
   * the status.
   */
  matchType: MatchType | null;
  status: BuyerStatus | null;
  /**
   * Page 1 empties the stored list at once, while a question without a page keeps it until the
   * answer comes.
   */
  page?: number;
}
type AboutMatches = { question: MatchesQuestion };

const matchesPage = pageRequestTypes<MatchedAdvertisement, AboutMatches>(
  pageOf(readMatchedHome),
  'REQUEST_INDEX_ADVERTISEMENTS_REQUEST',
  'REQUEST_INDEX_ADVERTISEMENTS_SUCCESS',
  'REQUEST_INDEX_ADVERTISEMENTS_FAILURE',
);
/**
 * Only the creator of the request action is replaced; its type string stays the same. It copies
 * the page into `data`, where the reducer of the list looks for it.
 */
export const indexAdvertisementsTypes = {
  ...matchesPage,
  request: defineAction(matchesPage.request.type, (about?: AboutMatches) => ({
    ...about!,
    data: about?.question.page,
  })),
};

/**
 * `request_id` is needed beside the home's id, since one home can match several requests and have
 * another mark in each.
 */
export const updateStatusTypes = answerlessTypes<{ data: { id: number; status: BuyerStatus; request_id: number } }>(
  'REQUEST_UPDATE_STATUS_REQUEST',
  'REQUEST_UPDATE_STATUS_SUCCESS',
  'REQUEST_UPDATE_STATUS_FAILURE',
);

export const createChangeIndexAdvertisementStatus = dataAction<BuyerStatus | null>(
  'REQUEST_CHANGE_INDEX_ADVERTISEMENTS_STATUS',
);
/** Stores the match type or the status that gives the list of matches its title. */
export const storeRequestStatus = dataAction<MatchType | BuyerStatus>('REQUEST_STORE_SELECTED_REQUEST_STATUS');

export const agentsListTypes = pageRequestTypes<AgentItem, { page: number }>(
  pageOf(readAgent),
  'REQUEST_AGENTS_LIST_INDEX_REQUEST',
  'REQUEST_AGENTS_LIST_INDEX_SUCCESS',
  'REQUEST_AGENTS_LIST_INDEX_FAILURE',
);
