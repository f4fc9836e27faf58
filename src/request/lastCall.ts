import type { Action, ActionWith } from '../core/store/actions';
import type { AnyRequestTypes } from '../core/store/requestTypes';

export interface LastCall<Question> {
  /** The parameters of the call, used again for a retry and for the next page. */
  question: Question | null;
  isRunning: boolean;
  hasFailed: boolean;
}

type Types<Question> = AnyRequestTypes & {
  request: { match: (action: Action) => action is ActionWith<{ question: Question }> };
};

/** The reducer for the state of the newest call of a kind. */
export function lastCall<Question>({ request, success, failure }: Types<Question>) {
  const none: LastCall<Question> = { question: null, isRunning: false, hasFailed: false };
  return (call = none, action: Action): LastCall<Question> => {
    if (request.match(action)) return { question: action.question, isRunning: true, hasFailed: false };
    if (call.question === null || ![success.type, failure.type].includes(action.type)) return call;
    return { ...call, isRunning: false, hasFailed: action.type === failure.type };
  };
}
