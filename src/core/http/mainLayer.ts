import { connectionError } from '../../reference/connectionError';
import { createNavigate, createNavigationClose, createNavigationGoBack } from '../navigation/actions';
import { findRoute, topRoute } from '../navigation/stack';
import { authorization, getToken } from '../session/token';
import { AppConfig } from '../settings';
import { showModal } from '../store/message';
import type { StoreState, Thunk } from '../store/store';
import { generateUniqId } from '../uniqueId';
import { dispatchNext, failChain, hasUserLeft, type Layer, type Outcome, openLayer, sendChain } from './chain';
import { isUnauthorized, reportUnauthorized } from './expiredSignIn';
import { addMapApiCall, resetMapApiCalls, setLostChains, setReplaying } from './record';
import { type CallFailed, messageOf } from './send';
import type { CallOptions, Chain, RequestData } from './types';

const mapFilterPath = '/api/advertisement/map-filter';
const isMapFilter = (path: string) => `/${path.replace(/^\//, '').split('?')[0]}` === mapFilterPath;

export const addressOf = (path: string) => `${AppConfig.base_url.replace(/\/$/, '')}/${path.replace(/^\//, '')}`;

function queryOf(params: RequestData['params']): string {
  const set = Object.entries(params ?? {}).filter(([, value]) => value !== undefined && value !== null);
  return new URLSearchParams(set.map(([key, value]) => [key, String(value)])).toString();
}

/** A form gets no Content-Type here: `fetch` sets it, since it names the boundary between the parts. */
export const bodyOf = (body: RequestData['body']) =>
  body instanceof FormData ? { body, type: {} } : { body: body ? JSON.stringify(body) : undefined, type: json };
const json = { 'Content-Type': 'application/json' };

const fixedTexts: Record<number, string> = {
  422: 'خطا در اطلاعات ارسالی، لطفا دوباره تلاش کنید.',
  403: 'خطا در ثبت آگهی',
};

function describeRefusal({ method, answer }: CallFailed): string {
  const message = messageOf(answer?.data);
  const isOneAdvertisement =
    answer?.status === 404 && method.toUpperCase() === 'GET' && answer.config.url.includes('/api/advertisement/');
  return (
    message ||
    (isOneAdvertisement && 'آگهی مورد نظر یافت نشد.') ||
    fixedTexts[answer?.status ?? 0] ||
    'خطا در ثبت اطلاعات. وارنو مشکل پیش آمده را پیگیری میکند.'
  );
}

function describeFailure({ reason, answer }: CallFailed, { timeoutText }: CallOptions): string {
  if (reason === 'missingFile') return 'تصویر انتخاب شده پیدا نشد. لطفا آن را دوباره انتخاب کنید.';
  // JSON comes from the server itself, which may have saved the change. Anything else comes from a proxy before it.
  const mayBeSaved = reason === 'timeout' || reason === 'cutShort' || !!answer?.data;
  return (mayBeSaved && timeoutText) || connectionError;
}

/** Tells the user why the server has refused a call. */
export const reportRefusal =
  (failure: CallFailed, chain: Pick<Chain, 'token' | 'options'>): Thunk =>
  (dispatch) => {
    if (isUnauthorized(failure)) {
      dispatch(reportUnauthorized(failure, chain));
      return;
    }
    const { status } = failure.answer!;
    const { isQuiet, pageKey, timeoutText } = chain.options;
    if (isQuiet) return;
    // A 504 comes from a proxy that has timed out: the server may have saved the change.
    dispatch(showModal({ text: (status === 504 && timeoutText) || describeRefusal(failure) }));
    if (status === 404 && pageKey) dispatch(createNavigationClose(pageKey));
  };

/** Calls the `failure` callback first, and then tells the user. */
export const handleHttpError =
  (failure: CallFailed, chain: Chain): Thunk =>
  (dispatch, getState) => {
    const { options } = chain;
    const isRefusal = failure.reason === 'refused';
    dispatch(failChain(chain, failure.reason, isRefusal ? failure.answer : null));
    if (isRefusal) {
      dispatch(reportRefusal(failure, chain));
    } else if (options.isQuiet) {
      return;
    } else if (failure.reason === 'connection') {
      const { httpRequest } = getState();
      if (!chain.lostId) {
        dispatch(setLostChains([...httpRequest.lostChains, { ...chain, lostId: generateUniqId() }]));
      }
      if (topRoute(getState()).routeName !== 'NoInternet') dispatch(createNavigate('NoInternet'));
    } else if (failure.reason !== 'empty') {
      dispatch(showModal({ text: describeFailure(failure, options) }));
    }
  };

/** Aborts the running searches of the map, since only the newest one counts. */
export const cancelAllMapFilterRequests = (): Thunk => (dispatch, getState) => {
  for (const { source, url } of getState().httpRequest.currentMapApiCallRequests) if (isMapFilter(url)) source.abort();
  dispatch(resetMapApiCalls());
};

const layer: Layer = {
  createCall: (path, { method, data }, state, options) => {
    const { body, type } = bodyOf(data?.body);
    return {
      method,
      address: addressOf(path),
      query: queryOf(data?.params),
      headers: {
        Accept: 'application/json',
        Authorization: authorization(getToken(state, options.isForStoredToken)),
        ...type,
        ...data?.headers,
      },
      body,
    };
  },
  findFault: ({ status, data }) => {
    if (status < 200 || status > 299) return 'refused';
    if (data === null) return 'empty';
    return typeof data === 'object' ? null : 'unreadable';
  },
  keep: (answer) => answer,
  report: handleHttpError,
  beforeCall: (path) => (dispatch) => {
    if (!isMapFilter(path)) return undefined;
    const source = new AbortController();
    dispatch(cancelAllMapFilterRequests());
    dispatch(addMapApiCall({ source, url: path, id: generateUniqId() }));
    return source.signal;
  },
  afterEnd: () => keepNoInternet(),
  afterChain: (chain) => (dispatch) => {
    // Other calls must not clear this list: the next search needs it to abort the running one.
    if (chain.requests.some(({ url }) => isMapFilter(url))) dispatch(resetMapApiCalls());
  },
};

export const mainLayer = openLayer(layer);
export const { chainHttpRequest, httpRequest } = mainLayer;

const isUnfinished = (chain: Chain) => chain.requests.some((request) => !request.success);

export const hasUnsentRequests = ({ httpRequest }: StoreState) => httpRequest.lostChains.some(isUnfinished);

/** Opens the no-connection screen again if another call has navigated home while requests still have to be retried. */
const keepNoInternet = (): Thunk => (dispatch, getState) => {
  const state = getState();
  if (!hasUnsentRequests(state) || findRoute(state, 'NoInternet')) return;
  dispatch(setLostChains(state.httpRequest.lostChains.filter((chain) => !hasUserLeft(chain, state))));
  if (hasUnsentRequests(getState())) dispatch(createNavigate('NoInternet'));
};

/** Closes the no-connection screen and calls the `success` callbacks of the chains that were retried. */
export const leaveNoInternet = (): Thunk => (dispatch, getState) => {
  const { httpRequest } = getState();
  const finished = httpRequest.lostChains.filter((chain) => !hasUserLeft(chain, getState()));
  const screen = findRoute(getState(), 'NoInternet');
  dispatch(setLostChains([]));
  if (screen) dispatch(createNavigationGoBack(screen.key));
  for (const { callbacks, firstAnswer, options } of finished) {
    // A newer request may have aborted this one while its answer waited for the other chains.
    if (!options.signal?.aborted) dispatch(dispatchNext(() => callbacks.success?.(firstAnswer?.data)));
  }
};

/**
 * Whether a chain is kept after a retry. After a time-out it is kept for the next retry, unless it has a `timeoutText`:
 * then the user has to check whether it was saved, and can't do so while the no-connection screen is open.
 */
const isKept = (outcome: Outcome, { options }: Chain) =>
  outcome === 'done' || outcome === 'lost' || (outcome === 'timeout' && !options.timeoutText);

/** Retries all chains that a lost connection has interrupted, one after another. */
export const callFailedHttpRequests = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().httpRequest.isReplaying) return;
  dispatch(setReplaying(true));
  for (const lost of getState().httpRequest.lostChains.filter(isUnfinished)) {
    const { outcome, chain } = await dispatch(sendChain(layer, lost));
    const { lostChains } = getState().httpRequest;
    dispatch(
      setLostChains(
        lostChains.flatMap((other) => (other.lostId !== lost.lostId ? other : isKept(outcome, chain) ? chain : [])),
      ),
    );
  }
  dispatch(setReplaying(false));
  // A 401 may have navigated home while another chain still has to be retried.
  dispatch(hasUnsentRequests(getState()) ? createNavigate('NoInternet') : leaveNoInternet());
};
