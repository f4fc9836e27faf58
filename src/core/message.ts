import type { Action } from './store';

export const SHOW_GLOBAL_MODAL = 'SHOW_GLOBAL_MODAL';
export const HIDE_GLOBAL_MODAL = 'HIDE_GLOBAL_MODAL';

export interface GlobalMessage {
  titleText: string;
  text: string;
  dismissText: string;
}

/** Opens the one message box of the app; a text that is left out keeps the wording on show. */
export const showModal = (data: Partial<GlobalMessage>) => ({ type: SHOW_GLOBAL_MODAL, data }) as const;
export const hideModal = () => ({ type: HIDE_GLOBAL_MODAL }) as const;

/** For failures of which nothing more is known. */
export const somethingFailed = 'خطایی رخ داده دوباره تلاش کنید.';

const initialState: GlobalMessage & { isVisible: boolean } = {
  titleText: 'خطا',
  text: somethingFailed,
  dismissText: 'متوجه شدم',
  isVisible: false,
};

export function globalModalReducer(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case SHOW_GLOBAL_MODAL:
      return { ...state, ...action.data, isVisible: true };
    case HIDE_GLOBAL_MODAL:
      return initialState;
    default:
      return state;
  }
}
