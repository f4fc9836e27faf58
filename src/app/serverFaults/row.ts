import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import type { CallName } from '../../testing/marketplace';
import type { Session } from '../../testing/session';

/** A whole text, or a pattern in one. */
export type Text = string | RegExp;

/** The name of a control to press, that of a field with what to type into it, or a short cut. */
export type Step = Text | [field: Text, text: string] | ((app: Session) => unknown);

/** A text that is on show, or a function that finds something. */
export type Check = Text | ((app: Session) => unknown);

export interface Row {
  call: CallName;
  /** The demo account, by the number at the end of its phone number. */
  account: number;
  /** The way from the profile tab to where the call is one step away. */
  open?: Step[];
  send: Step[];
  /** How to try again after a failure: a save the same way as before, a read by its page's retry. */
  again?: Step[];
  /** What tells of the success, and must not before. */
  done: Check;
  /** For a save that must not be made twice: what tells that it has arrived, although its answer never came. */
  doneUnanswered?: Check;
  /** Its failure is told by this text on the page, not in a message, and a lost connection covers nothing. */
  toldBy?: Text;
  /** Any record will do for an answer, an empty one too. */
  readsNoAnswer?: boolean;
  /** Any record with an id will do. */
  readsOnlyId?: boolean;
  /** A guest may go on with the work on its screen, so an expired sign-in leaves that open. */
  outlivesSignIn?: boolean;
}

/** The calls of a feature, by what they do for the user. */
export interface Calls {
  saves?: Record<string, Row>;
  reads?: Record<string, Row>;
}

export const BUYER = 2;
export const OWNER = 3;
export const AGENT = 5;
export const MANAGER = 8;

export const NEXT = /^ثبت و ادامه/;

/** A step that dispatches. */
export const run =
  (...actions: (Action | Thunk<unknown>)[]): Step =>
  ({ store }) => {
    for (const action of actions) store.dispatch(action as Action);
  };

export const isOn = (route: string) => (app: Session) => app.screens().at(-1) === route;
