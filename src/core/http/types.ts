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

/** Why a chain has failed, and what had succeeded before. */
export interface ChainFailure<Body = unknown> {
  reason: FailureReason;
  /** The body of its first answer, if that request succeeded: the record in it exists on the server. */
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
  /** For calls in the background: a failure shows no message and opens no screen, except for an expired sign-in. */
  isQuiet?: boolean;
  /** After a 401 the user is signed out but stays on the screen, since guests can use it too. */
  staysOnScreen?: boolean;
  /** Guests may send it too: if the user is signed out before the answer, it is sent again as a guest. */
  isPublic?: boolean;
  /** The key of the page that shows the requested record. A 404 closes that page, and no other. */
  pageKey?: string;
  /** Sends the stored token although its user is not known yet: only for the call that fetches the user. */
  isForStoredToken?: boolean;
  /** Shown instead of the connection error if the change may have been saved, as after a time-out. */
  timeoutText?: string;
  /**
   * For a change that must not be made twice, at `{path of the record}/{name of the change}`. It gets the record before
   * each try. If an earlier try has already made the change, it returns the answer to that, and nothing is sent.
   */
  // biome-ignore lint/suspicious/noExplicitAny: as above
  answerIfDone?: (record: any) => object | null;
  /**
   * For a call that creates a record, at the path of the user's list: recognises the record there if an earlier try has
   * created it. Used for the retries after a lost connection, and with `mayBeMade` also for the first try.
   */
  // biome-ignore lint/suspicious/noExplicitAny: as above
  isMade?: (row: any) => boolean;
  /** Whether an earlier call may have created the record, although its answer didn't come. */
  mayBeMade?: boolean;
  /** Returns the usable part of the first answer. If there is none, the call fails. */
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
  /** Set when a lost connection has interrupted the chain, until it has been retried. */
  lostId?: string;
}
