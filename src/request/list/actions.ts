import { readAnyRecord, recordWith, withSent } from '../../core/http/readers';
import { answerlessTypes, recordRequestTypes } from '../../core/store/requestTypes';
import type { BuyerRequestRecord } from '../types';

/** The request as it is in the list. In the success action, `data` is the server's answer instead. */
type Listed = { data: BuyerRequestRecord | null };
type Changed = Pick<BuyerRequestRecord, 'id'> & Partial<BuyerRequestRecord>;

export const pauseRequestTypes = recordRequestTypes<Changed, Listed>(
  recordWith<BuyerRequestRecord>('id', 'paused_at'),
  'REQUEST_PAUSE_REQUEST_REQUEST',
  'REQUEST_PAUSE_REQUEST_SUCCESS',
  'REQUEST_PAUSE_REQUEST_FAILURE',
);
export const unPauseRequestTypes = recordRequestTypes<Changed, Listed>(
  (answer) => readAnyRecord(answer) && withSent({ paused_at: null })(answer),
  'REQUEST_UN_PAUSE_REQUEST_REQUEST',
  'REQUEST_UN_PAUSE_REQUEST_SUCCESS',
  'REQUEST_UN_PAUSE_REQUEST_FAILURE',
);
/** `data` is the request's id. */
export const deleteRequestTypes = answerlessTypes<{ data: number }>(
  'REQUEST_DELETE_REQUEST_REQUEST',
  'REQUEST_DELETE_REQUEST_SUCCESS',
  'REQUEST_DELETE_REQUEST_FAILURE',
);
