import { type ServerRequest, serverRequest } from '../../core/request';
import type { Thunk } from '../../core/store';

interface FormRequest<Answer> extends Omit<ServerRequest<Answer>, 'then' | 'staysOnScreen'> {
  /** What follows a success; it gets the key of the form's screen. */
  then: (answer: Answer, form: string) => ReturnType<NonNullable<ServerRequest<Answer>['then']>>;
}

/** Sends what was typed on the screen on top. Whoever has left that screen before the answer stays where they are. */
export const formRequest =
  <Answer = unknown>({ then, ...request }: FormRequest<Answer>): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { nav } = getState();
    const form = nav.routes[nav.index].key;
    const isOpen = () => getState().nav.routes.some(({ key }) => key === form);
    return dispatch(
      serverRequest<Answer>({
        ...request,
        staysOnScreen: true,
        then: (answer) => (isOpen() ? then(answer, form) : undefined),
      }),
    );
  };
