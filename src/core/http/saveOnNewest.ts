import type { RequestTypes } from '../store/requestTypes';
import type { Thunk } from '../store/store';
import { httpRequest } from './mainLayer';
import type { Reader } from './readers';
import type { HttpCallbacks } from './types';

type Call = Thunk<Promise<unknown>>;

const saves = new Map<string, Promise<unknown>>();

/** Ends with the saves of a record that are on their way. Until then the server may still answer with an older copy. */
export const savesOf = (path: string) => saves.get(path);

function addSave<Result>(path: string, save: Promise<Result>): Promise<Result> {
  saves.set(path, Promise.all([saves.get(path), save]));
  return save;
}

/**
 * Reads a record again before it is saved, since another edit may have changed it after this one had begun. `send` gets
 * that newest copy. The save is announced, and a failed reading reported, by the save's own actions.
 */
export const saveOnNewest =
  <Rec>(
    path: string,
    read: Reader,
    types: Pick<RequestTypes, 'request' | 'failure'>,
    send: (newest: Rec) => Call,
  ): Call =>
  (dispatch) => {
    const earlier = savesOf(path);
    const readAndSend = async () => {
      await earlier;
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
