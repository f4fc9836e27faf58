import { format } from '../format';
import { userToken } from '../session/token';
import type { StoreState, Thunk } from '../store/store';
import { isUnauthorized, reportUnauthorized } from './expiredSignIn';
import { createResetAction, createSetAction, createSuccessRequestAction } from './record';
import { type Answer, type Call, CallFailed, type FailureReason, logFailure } from './send';
import { sendOnce } from './sendOnce';
import type { CallOptions, Chain, DataExtractor, HttpCallbacks, HttpRequestSpec, Next, RequestData } from './types';

/** What the two HTTP layers do differently. */
export interface Layer {
  createCall: (path: string, request: HttpRequestSpec, state: StoreState, options: CallOptions) => Call;
  /** The default options of its calls. */
  options?: CallOptions;
  /** Why an answer is a failure, or null when it is a good one. */
  findFault: (answer: Answer) => CallFailed['reason'] | null;
  /** What the store keeps of the first answer. */
  keep: (answer: Answer) => unknown;
  /** Tells the caller and the user about a chain that failed. */
  report: (failure: CallFailed, chain: Chain) => Thunk;
  beforeCall?: (path: string) => Thunk<AbortSignal | undefined>;
  /** Runs when all requests of a chain have succeeded. */
  afterChain?: (chain: Chain) => Thunk;
  /** Runs after the callbacks, however the chain has ended. */
  afterEnd?: () => Thunk;
}

export type Outcome = 'done' | 'failed' | 'lost' | 'timeout' | 'cancelled';

const outcomes: Partial<Record<FailureReason, Outcome>> = { connection: 'lost', timeout: 'timeout' };

/** By default, "{0}" in the later paths of a chain is the id of what its first request has created. */
export const defaultIdExtractor = (body: { id?: unknown } | null) => body?.id;

/** Runs a callback and dispatches what it returns. An exception is only logged: the call itself hasn't failed. */
export const dispatchNext =
  (next: () => Next): Thunk =>
  (dispatch) => {
    try {
      const action = next();
      if (action) dispatch(action);
    } catch (error) {
      logFailure(error);
    }
  };

/** Calls the `failure` callback of a chain, with the requests that had succeeded before. */
export const failChain = ({ callbacks, firstAnswer, requests }: Chain, reason: FailureReason, error: unknown) =>
  dispatchNext(() =>
    callbacks.failure?.(error, {
      reason,
      firstAnswer: firstAnswer?.data ?? null,
      done: requests.filter(({ success }) => success),
    }),
  );

/** Whether the user who sent a chain has signed out since. Then its other requests aren't sent, nor its answer used. */
export const hasUserLeft = ({ token }: Pick<Chain, 'token'>, { auth }: StoreState) =>
  !!token && token !== auth.accessToken;

/** Sends the requests of a chain that haven't succeeded yet, one after another, and returns how it ended. */
export const sendChain =
  (layer: Layer, unsent: Chain): Thunk<Promise<{ outcome: Outcome; chain: Chain }>> =>
  async (dispatch, getState) => {
    const { options } = unsent;
    // A guest may have signed in between a lost connection and the retry. The chain is then sent as that user.
    const chain = { ...unsent, token: unsent.token || userToken(getState(), options.isForStoredToken) };
    const requests = [...chain.requests];
    let { firstAnswer } = chain;
    const now = (): Chain => ({ ...chain, requests, firstAnswer });
    const stopIfUserLeft = () => {
      if (hasUserLeft(chain, getState())) throw new CallFailed('signedOut', '', '');
    };
    try {
      for (const [position, request] of requests.entries()) {
        if (request.success) continue;
        stopIfUserLeft();
        const path = firstAnswer ? format(request.url, chain.dataExtractor(firstAnswer.data)) : request.url;
        const signal = layer.beforeCall && dispatch(layer.beforeCall(path));
        const call = layer.createCall(path, request, getState(), chain.options);
        const answer = await sendOnce(
          { ...call, signal: signal ?? chain.options.signal },
          firstAnswer ? {} : chain.options,
          !!chain.lostId,
        );
        stopIfUserLeft();
        const fault = layer.findFault(answer);
        if (fault) throw new CallFailed(fault, call.method, call.address, answer);
        if (!firstAnswer) {
          const data = chain.options.read ? chain.options.read(answer.data) : answer.data;
          if (!data) throw new CallFailed('unreadable', call.method, call.address, answer);
          firstAnswer = { ...answer, data };
          dispatch(createSetAction({ masterResponse: layer.keep(firstAnswer) }));
        }
        requests[position] = { ...request, success: true };
        dispatch(createSuccessRequestAction(position));
      }
      if (layer.afterChain) dispatch(layer.afterChain(chain));
      return { outcome: 'done', chain: now() };
    } catch (error) {
      const failure = error instanceof CallFailed ? error : new CallFailed('unreadable', '', '');
      if (failure.reason === 'cancelled') return { outcome: 'cancelled', chain: now() };
      if (options.isPublic && chain.token && isUnauthorized(failure)) dispatch(reportUnauthorized(failure, chain));
      if (hasUserLeft(chain, getState())) {
        // Without further messages, since the user has been told of the sign-out.
        const asGuest = { ...now(), token: null, options: { ...options, isQuiet: true } };
        if (options.isPublic) return dispatch(sendChain(layer, asGuest));
        // Without the first answer: the next user must not go on with a record that this one has created.
        dispatch(failChain({ ...now(), firstAnswer: null }, 'cancelled', null));
        return { outcome: 'failed', chain: now() };
      }
      logFailure(error);
      dispatch(layer.report(failure, now()));
      return { outcome: outcomes[failure.reason] ?? 'failed', chain: now() };
    }
  };

/** Puts a new chain into the store, sends it and passes its first answer to the `success` callback. */
const runChain =
  (layer: Layer, chain: Chain, isRecorded: boolean): Thunk<Promise<Outcome | null>> =>
  async (dispatch) => {
    if (isRecorded) dispatch(createResetAction());
    if (!chain.requests.length) return null;
    const requests = chain.requests.map((request) => ({ ...request, success: false }));
    if (isRecorded) {
      dispatch(createSetAction({ callbacks: chain.callbacks, dataExtractor: chain.dataExtractor, requests }));
    }
    dispatch(createSetAction({ isFetching: true }));
    const { outcome, chain: ended } = await dispatch(sendChain(layer, { ...chain, requests }));
    if (outcome === 'done') dispatch(dispatchNext(() => chain.callbacks.success?.(ended.firstAnswer?.data)));
    if (layer.afterEnd) dispatch(layer.afterEnd());
    dispatch(createSetAction({ isFetching: false }));
    return outcome;
  };

/** Returns the functions that send calls through a layer. `noData` is what a call without data sends. */
export function openLayer(layer: Layer, noData?: RequestData) {
  /** Sends requests one after another. `success` gets the first answer, which also fills "{0}" in the later paths. */
  const chainHttpRequest = (
    requests: HttpRequestSpec[] = [],
    callbacks: HttpCallbacks = {},
    dataExtractor: DataExtractor = defaultIdExtractor,
    record = true,
    options: CallOptions = {},
  ) =>
    runChain(
      layer,
      { requests, callbacks, dataExtractor, options: { ...layer.options, ...options }, firstAnswer: null },
      record,
    );

  const httpRequest = (
    url: string,
    method: string,
    callbacks?: HttpCallbacks,
    data: RequestData | undefined = noData,
    options?: CallOptions,
  ) => chainHttpRequest([{ url, method, data }], callbacks, undefined, true, options);

  return { chainHttpRequest, httpRequest };
}
