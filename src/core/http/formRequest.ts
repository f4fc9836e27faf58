import { isRouteOpen, topRoute } from '../navigation/stack';
import type { Thunk } from '../store/store';
import type { Outcome } from './chain';
import { type ServerRequest, serverRequest } from './request';
import type { Next } from './types';

interface FormRequest<Answer, About> extends Omit<ServerRequest<Answer, About>, 'then' | 'staysOnScreen'> {
  /** What follows a success; it gets the key of the form's screen. */
  then: (answer: Answer, form: string) => Next;
}

/** Sends what was typed on the top screen. If the user leaves that screen before the answer, `then` is not run. */
export const formRequest =
  <Answer, About>({ then, ...request }: FormRequest<Answer, About>): Thunk<Promise<Outcome | null>> =>
  (dispatch, getState) => {
    const form = topRoute(getState()).key;
    return dispatch(
      serverRequest<Answer, About>({
        ...request,
        staysOnScreen: true,
        then: (answer) => (isRouteOpen(getState(), form) ? then(answer, form) : undefined),
      }),
    );
  };
