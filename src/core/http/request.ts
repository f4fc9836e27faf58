import type { RouteName } from '../navigation/routes';
import { topmostKey } from '../navigation/stack';
import type { RequestTypes } from '../store/requestTypes';
import type { Thunk } from '../store/store';
import type { Outcome } from './chain';
import { mainLayer } from './mainLayer';
import type { Reader } from './readers';
import type { Answer as ErrorAnswer } from './send';
import type { CallOptions, ChainFailure, HttpCallbacks, HttpRequestSpec, Next, RequestData } from './types';

/** The `timeoutText` of a save that adds to one of the user's lists. */
export const NO_ANSWER = 'پاسخی نرسید. پیش از ثبت دوباره، فهرست خود را ببینید.';

export interface ServerRequest<Answer, About = object> extends RequestData, CallOptions {
  method: 'get' | 'post' | 'put' | 'delete';
  path: string;
  types: RequestTypes<Answer, About, unknown>;
  /** More fields for the three actions, such as the id of the requested record. */
  about?: NoInfer<About>;
  /** The route name of the open page that shows the requested record. Its key is the `pageKey`. */
  page?: RouteName;
  /** Requests that are sent after it, in turn, such as uploads. "{0}" in their paths is the id in its answer. */
  followUps?: HttpRequestSpec[];
  /** What follows the success action. */
  then?: (answer: Answer) => Next;
  /** What follows the failure action. */
  onFailure?: (failure: ChainFailure<Answer>, error: ErrorAnswer | null) => Next;
  /** The layer that sends it: the main one, unless the explore tab gives its own. */
  via?: typeof mainLayer;
}

/** Sends a call, and dispatches its request action before and its success or failure action after it. */
export const serverRequest =
  <Answer, About>({
    method,
    path,
    types,
    about,
    page,
    followUps = [],
    then,
    onFailure,
    via = mainLayer,
    body = null,
    headers = {},
    params = null,
    ...options
  }: ServerRequest<Answer, About>): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) => {
    dispatch(types.request(about));
    const follow = (next: Next) => next && dispatch(next);
    const callbacks: HttpCallbacks = {
      success: (answer: Answer) => () => {
        dispatch(types.success(answer, about));
        follow(then?.(answer));
      },
      failure: (error, failure) => () => {
        dispatch(types.failure(error, about));
        follow(onFailure?.(failure as ChainFailure<Answer>, error));
      },
    };
    const requests = [{ url: path, method, data: { body, headers, params } }, ...followUps];
    return dispatch(
      via.chainHttpRequest(requests, callbacks, undefined, true, {
        read: types.read,
        pageKey: page && topmostKey(getState(), page),
        ...options,
      }),
    );
  };

/** Whether the server may have carried out a failed call. Not after a lost connection: then the call is retried. */
export const mayHaveArrived = ({ reason }: ChainFailure, error: ErrorAnswer | null) =>
  error ? error.status >= 500 : reason !== 'connection' && reason !== 'cancelled';

/** Quietly fetches a newer copy of a record. */
export const refreshRecord = <Rec>(
  path: string,
  read: Reader,
  success: (newest: Rec) => Next,
  options: Pick<CallOptions, 'isPublic'> = {},
) => mainLayer.httpRequest(path, 'get', { success }, undefined, { ...options, isQuiet: true, read });
