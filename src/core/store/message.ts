import type { Action } from './actions';
import { dataAction, defineAction } from './actions';

export const SHOW_GLOBAL_MODAL = 'SHOW_GLOBAL_MODAL';
export const HIDE_GLOBAL_MODAL = 'HIDE_GLOBAL_MODAL';

export interface GlobalMessage {
  titleText: string;
  text: string;
  dismissText: string;
}

/** Opens the one message box of the app; a text that is left out keeps the wording on show. */
export const showModal = dataAction<Partial<GlobalMessage>>(SHOW_GLOBAL_MODAL);
export const hideModal = defineAction(HIDE_GLOBAL_MODAL);

/** For failures of which nothing more is known. */
export const somethingFailed = 'خطایی رخ داده دوباره تلاش کنید.';

const initialState: GlobalMessage & { isVisible: boolean } = {
  titleText: 'خطا',
  text: somethingFailed,
  dismissText: 'متوجه شدم',
  isVisible: false,
};

export function globalModalReducer(state = initialState, action: Action): typeof initialState {
  if (showModal.match(action)) return { ...state, ...action.data, isVisible: true };
  return hideModal.match(action) ? initialState : state;
}
