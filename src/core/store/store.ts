import type { ThunkDispatch } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
// biome-ignore lint/style/noRestrictedImports: only the type, which thunks of every layer need
import type { StoreState } from '../../app/reducer';
import type { Action } from './actions';

export type { StoreState };

export type Dispatch = ThunkDispatch<StoreState, undefined, Action>;
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => StoreState) => Result;

export interface AppStore {
  dispatch: Dispatch;
  getState: () => StoreState;
  subscribe: (listener: () => void) => () => void;
}

export const useAppDispatch = useDispatch.withTypes<Dispatch>();
export const useAppSelector = useSelector.withTypes<StoreState>();
/** For handlers that need the current state, with the changes of the dispatch before. */
export const useAppStore = useStore.withTypes<AppStore & ReturnType<typeof useStore>>();
