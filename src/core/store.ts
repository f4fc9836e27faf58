import type { ThunkDispatch } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { StoreState } from '../app/reducer';

export type { StoreState };

export interface Action {
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: each type names its own payload
  [field: string]: any;
}
export type Dispatch = ThunkDispatch<StoreState, undefined, Action>;
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => StoreState) => Result;

export const useAppDispatch = useDispatch.withTypes<Dispatch>();
export const useAppSelector = useSelector.withTypes<StoreState>();
/** For handlers that must see what the dispatch before them changed. */
export const useAppStore = useStore.withTypes<
  {
    dispatch: Dispatch;
    getState: () => StoreState;
    subscribe: (listener: () => void) => () => void;
  } & ReturnType<typeof useStore>
>();
