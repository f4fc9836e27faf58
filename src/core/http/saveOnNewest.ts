import { userToken } from '../session/token';
import type { RequestTypes } from '../store/requestTypes';
import type { Thunk } from '../store/store';
import { hasUserLeft } from './chain';
import { httpRequest } from './mainLayer';
import type { Reader } from './readers';
import type { HttpCallbacks } from './types';

type Call = Thunk<Promise<unknown>>;

const saves = new Map<string, Promise<unknown>>();

/** Resolves when the running saves of a record have ended. Until then the server may still return an older copy. */
export const savesOf = (path: string) => saves.get(path);

/** Registers a running save, for `savesOf`. */
export function addSave<Result>(path: string, save: Promise<Result>): Promise<Result> {
  saves.set(path, Promise.all([saves.get(path), save]));
  return save;
}

/**
 * Fetches a record again before it is saved, since another edit may have changed it after this one had begun. `send`
 * gets that newest copy. The save's request action is dispatched at once, its failure action also if the fetch fails.
 */
export const saveOnNewest =
  <Rec>(
    path: string,
    read: Reader,
    types: Pick<RequestTypes, 'request' | 'failure'>,
    send: (newest: Rec) => Call,
  ): Call =>
  (dispatch, getState) => {
    const earlier = savesOf(path);
    const token = userToken(getState());
    const readAndSend = async () => {
      await earlier;
      // Otherwise the save of a user who has signed out meanwhile would be sent as the next one's.
      if (hasUserLeft({ token }, getState())) return dispatch(types.failure(null));
      let sending: Promise<unknown> | undefined;
      const callbacks: HttpCallbacks = {
        success: (newest: Rec) => () => {
          sending = addSave(path, dispatch(send(newest)));
        },
        failure: (error) => () => void dispatch(types.failure(error)),
      };
      const outcome = await dispatch(httpRequest(path, 'get', callbacks, undefined, { read, staysOnScreen: true }));
      return sending ?? outcome;
    };
    dispatch(types.request());
    return addSave(path, readAndSend());
  };
