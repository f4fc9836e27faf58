import type { Action } from './actions';
import { dataAction, defineAction } from './actions';
import { restoreBranches } from './persistence';

export const SHOW_GLOBAL_MODAL = 'SHOW_GLOBAL_MODAL';
export const HIDE_GLOBAL_MODAL = 'HIDE_GLOBAL_MODAL';

interface GlobalMessage {
  titleText: string;
  text: string;
  dismissText: string;
}

/** Opens the one message box of the app. A text that is left out keeps its current value. */
export const showModal = dataAction<Partial<GlobalMessage>>(SHOW_GLOBAL_MODAL);
export const hideModal = defineAction(HIDE_GLOBAL_MODAL);

/** For failures without a known cause. */
export const somethingFailed = 'خطایی رخ داده دوباره تلاش کنید.';

const initialState: GlobalMessage & { isVisible: boolean } = {
  titleText: 'خطا',
  text: somethingFailed,
  dismissText: 'متوجه شدم',
  isVisible: false,
};

/** Messages come from the server, from push notifications and from the device. Only strings can be shown. */
const textsOf = (message: Partial<GlobalMessage>): Partial<GlobalMessage> =>
  Object.fromEntries(Object.entries(message).filter(([, text]) => typeof text === 'string'));

export function globalModalReducer(state = initialState, action: Action): typeof initialState {
  if (showModal.match(action)) return { ...state, ...textsOf(action.data), isVisible: true };
  if (restoreBranches.match(action)) return { ...initialState, ...textsOf(state), isVisible: state.isVisible };
  return hideModal.match(action) ? initialState : state;
}
