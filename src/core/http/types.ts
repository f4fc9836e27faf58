import type { Action } from '../store/actions';
import type { Thunk } from '../store/store';
import type { Reader } from './readers';
import type { Answer, FailureReason } from './send';

export interface RequestData {
  /** A record is sent as JSON, a form as multipart. */
  body?: object | FormData | null;
  headers?: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: the explore layer nests records and lists
  params?: Record<string, any> | null;
}

export interface HttpRequestSpec {
  /** A path of the server; "{0}" is filled from the first answer of the chain. */
  url: string;
  method: string;
  data?: RequestData;
  /** Whether this request of a recorded chain has been answered well. */
  success?: boolean;
}

// biome-ignore lint/suspicious/noConfusingVoidType: a callback may have nothing to dispatch
export type Next = Action | Thunk<unknown> | void;

/** Why a chain has stopped, and how far it had come. */
export interface ChainFailure<Body = unknown> {
  reason: FailureReason;
  /** The body of its first answer, if that was a good one: what it names exists on the server. */
  firstAnswer: Body | null;
  /** The requests that were answered well. */
  done: HttpRequestSpec[];
}

export interface HttpCallbacks {
  // biome-ignore lint/suspicious/noExplicitAny: each caller knows what its own call answers
  success?: (data: any) => Next;
  /** Gets the error answer (in the explore layer its parsed body alone), or null when none came. */
  // biome-ignore lint/suspicious/noExplicitAny: as above
  failure?: (error: any, failure: ChainFailure) => Next;
}

// biome-ignore lint/suspicious/noExplicitAny: as above
export type DataExtractor = (data: any) => unknown;

export interface CallOptions {
  /** Nobody asked for this call: its failure is not told and leads nowhere. */
  isQuiet?: boolean;
  /** A 401 signs the user out without leading home: a guest can go on with the screen. */
  staysOnScreen?: boolean;
  /** Guests may read it too: when its user is signed out before the answer, it is sent again as a guest's. */
  isPublic?: boolean;
  /** The key of the page that shows what it asks for. A 404 closes that page, and no other. */
  pageKey?: string;
  /** Sends the stored token although its user is not known yet: only for the call that fetches the user. */
  isForStoredToken?: boolean;
  /** Told in place of the connection error after a time-out: a save that was not answered may have arrived. */
  timeoutText?: string;
  /**
   * For a change that must not be made twice, at `{path of the record}/{name of the change}`. It gets the record before
   * each try, also when a lost connection is back, and gives the answer of an earlier try that has arrived.
   */
  // biome-ignore lint/suspicious/noExplicitAny: as above
  answerIfDone?: (record: any) => object | null;
  /** Takes from the first answer what can be used of it. An unreadable one fails the call. */
  read?: Reader;
  signal?: AbortSignal;
}

export interface Chain {
  requests: HttpRequestSpec[];
  callbacks: HttpCallbacks;
  dataExtractor: DataExtractor;
  options: CallOptions;
  firstAnswer: Answer | null;
  /** The token of the user who has sent it; none for a guest. */
  token?: string | null;
  /** Set once the connection has interrupted it and the rest waits to be sent. */
  lostId?: string;
}
