import type { Outcome } from './http/chain';
import { httpRequest as mainHttpRequest } from './http/mainLayer';
import type { CallOptions, HttpCallbacks, RequestData } from './http/types';
import type { Thunk } from './store';

export interface ServerRequest<Answer> extends RequestData, CallOptions {
  method: 'get' | 'post' | 'put' | 'delete';
  path: string;
  /** The action types that announce the call and its two ends. */
  types: readonly [request: string, success: string, failure: string];
  /** Fields that the three actions carry beside their own, such as the id of what was asked for. */
  about?: Record<string, unknown>;
  /** The payload of the success action; the answer under `data` when it is left out. */
  payload?: (answer: Answer) => Record<string, unknown>;
  /** What follows the success action. */
  then?: (answer: Answer) => ReturnType<NonNullable<HttpCallbacks['success']>>;
  /** The layer that sends it: the main one, unless the explore tab gives its own. */
  via?: typeof mainHttpRequest;
}

/** Announces a call of the server, sends it and reports how it ended: what nearly every request of a feature does. */
export const serverRequest =
  <Answer = unknown>({
    method,
    path,
    types: [request, success, failure],
    about,
    payload = (data) => ({ data }),
    then,
    via = mainHttpRequest,
    body = null,
    headers = {},
    params = null,
    ...options
  }: ServerRequest<Answer>): Thunk<Promise<Outcome | null>> =>
  (dispatch) => {
    dispatch({ type: request, ...about });
    const callbacks: HttpCallbacks = {
      success: (answer: Answer) => (next) => {
        next({ type: success, ...about, ...payload(answer) });
        const following = then?.(answer);
        if (following) next(following);
      },
      failure: (error) => ({ type: failure, ...about, error }),
    };
    return dispatch(via(path, method, callbacks, { body, headers, params }, options));
  };
