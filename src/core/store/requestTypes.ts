import type { Reader } from '../http/readers';
import type { Answer as ErrorAnswer } from '../http/send';
import type { Page } from '../types';
import { type ActionCreator, defineAction } from './actions';

/** Names the three actions of a server call. */
type Texts = [request: string, success: string, failure: string];

/**
 * The action creators for the start, the success and the failure of a server call. All three actions carry the fields
 * of `About`, such as the id of the requested record.
 */
export interface RequestTypes<Answer = unknown, About = object, Payload = { data: Answer }> {
  request: ActionCreator<[about?: About], About>;
  success: ActionCreator<[answer: Answer, about?: About], About & Payload>;
  /** `error` is the server's refusal (in the explore layer its body alone), or null when none came. */
  failure: ActionCreator<[error: ErrorAnswer | null, about?: About], About & { error: ErrorAnswer | null }>;
  /** Checks that an answer has what the reducers and screens need. Otherwise the call fails. */
  read?: Reader;
}

/** The part of `RequestTypes` that tells whether a call is running. */
export type AnyRequestTypes = Record<'request' | 'success' | 'failure', { type: string }>;

/** The actions of a call whose success carries something else than the whole answer. */
export function requestTypesWith<Answer, About extends object, Payload extends object>(
  payloadOf: (answer: Answer) => Payload,
  ...[request, success, failure]: Texts
): RequestTypes<Answer, About, Payload> {
  return {
    request: defineAction(request, (about?: About) => about as About),
    success: defineAction(success, (answer: Answer, about?: About) => ({ ...(about as About), ...payloadOf(answer) })),
    failure: defineAction(failure, (error: ErrorAnswer | null, about?: About) => ({ ...(about as About), error })),
  };
}

/** The actions of a call whose success carries the answer under `data`. */
export const requestTypes = <Answer = unknown, About extends object = object>(...texts: Texts) =>
  requestTypesWith<Answer, About, { data: Answer }>((data) => ({ data }), ...texts);

/** The actions of a call whose answer isn't stored. */
export const answerlessTypes = <About extends object = object>(...texts: Texts) =>
  requestTypesWith<unknown, About, object>(() => ({}), ...texts);

/** The actions of a call whose answer is kept and shown, as far as `read` finds it readable. */
export const recordRequestTypes = <Answer, About extends object = object>(
  read: Reader,
  ...texts: Texts
): RequestTypes<Answer, About> => ({ ...requestTypes(...texts), read });

/** The same for a page of a list. */
export const pageRequestTypes = <Row, About extends object = object>(read: Reader, ...texts: Texts) =>
  recordRequestTypes<Page<Row>, About>(read, ...texts);
