import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import type { CallName } from '../../testing/marketplace';
import type { Session } from '../../testing/session';

/** A whole text, or a pattern in one. */
export type Text = string | RegExp;

/** The name of a control to press, the name of a field with the text to type, or a function. */
export type Step = Text | [field: Text, text: string] | ((app: Session) => unknown);

/** A text that has to be on the screen, or a function that returns something truthy. */
export type Check = Text | ((app: Session) => unknown);

export interface Row {
  call: CallName;
  /** The demo account, by the number at the end of its phone number. */
  account: number;
  /** The steps from the profile tab to the screen that sends the call. */
  open?: Step[];
  send: Step[];
  /** How to try again after a failure: a save the same way as before, a read by its page's retry. */
  again?: Step[];
  /** True after the call has succeeded, and not before. */
  done: Check;
  /** For a save that must not be made twice: true if it has been saved although its answer was lost. */
  doneUnanswered?: Check;
  /** The page shows this text after a failure, instead of a message or the no-connection screen. */
  toldBy?: Text;
  /** Any record is a valid answer, even an empty one. */
  readsNoAnswer?: boolean;
  /** Any record with an id is a valid answer. */
  readsOnlyId?: boolean;
  /** Its screen stays open after an expired sign-in, since a guest can go on with it. */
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
