import type { Action, ActionCreator } from '../store/actions';
import type { RequestTypes } from '../store/requestTypes';
import type { StoreState } from '../store/store';

/** Something that a form has sent to create a record, and who has sent it. */
export interface Try<Sent> {
  sent: Sent;
  userId?: number;
}

/** What the actions of such a call carry. */
export interface AboutTry<Sent> {
  attempt?: Try<Sent>;
}

/**
 * The reducer of what a draft has sent to create its record, as far as the server may have stored it. A refusal settles
 * all tries of its user, since each of them looks for the records of those before it.
 */
export const triesReducer =
  <Answer, About extends AboutTry<Sent>, Sent = NonNullable<About['attempt']>['sent']>(
    { success, failure }: RequestTypes<Answer, About>,
    reset: ActionCreator<[], unknown>,
  ) =>
  (tries: Try<Sent>[] = [], action: Action): Try<Sent>[] => {
    if (reset.match(action)) return [];
    if (!failure.match(action) && !success.match(action)) return tries;
    const { attempt } = action;
    const status = failure.match(action) ? action.error?.status : null;
    // The sign-in has expired, perhaps already when an earlier try was looked for.
    if (status === 401) return tries;
    if (status && status < 500) return tries.filter(({ userId }) => userId !== attempt?.userId);
    return attempt ? [...tries, attempt] : tries;
  };

/** What the signed-in user has sent. Another user may have begun the draft. */
export const sentBy = <Sent>({ auth }: StoreState, tries: Try<Sent>[]): Sent[] =>
  tries.filter(({ userId }) => userId === auth.user?.id).map(({ sent }) => sent);
