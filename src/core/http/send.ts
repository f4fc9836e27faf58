import { MissingFile } from '../../platform/media/missingFile';
import { TIME_LIMIT } from '../../platform/timeLimit';

/** An answer of the server, as the callers of the HTTP layers know it. */
export interface Answer {
  status: number;
  /** The parsed body; null when it is empty, undefined when it is no JSON. */
  data: unknown;
  /** The address of the request, without the query from `params`. */
  config: { url: string };
}

export type FailureReason =
  | 'refused'
  | 'empty'
  | 'unreadable'
  | 'connection'
  | 'timeout'
  /** The answer had a good status, but its body is incomplete. */
  | 'cutShort'
  | 'missingFile'
  | 'cancelled'
  /** The user has signed out before the answer. The `failure` callback gets `cancelled` as the reason. */
  | 'signedOut';

export class CallFailed extends Error {
  constructor(
    readonly reason: FailureReason,
    readonly method: string,
    readonly address: string,
    readonly answer: Answer | null = null,
  ) {
    super(reason);
  }
}

export interface Call {
  method: string;
  address: string;
  /** The query from `params`, without the question mark. */
  query?: string;
  headers: Record<string, string>;
  body?: string | FormData;
  signal?: AbortSignal;
}

const withoutQuery = (address: string) => address.split('?')[0];

function parse(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/**
 * When the connection breaks while a body is read, Android reports no error, but returns what has arrived. So a body is
 * incomplete if it is JSON that can't be parsed, or if it is empty although neither the status nor the length says so.
 */
function isCutShort({ status, headers }: Response, text: string, data: unknown) {
  if (!text) return status !== 204 && headers.get('Content-Length') !== '0';
  return data === undefined && /^\s*([[{]|$)/.test(text);
}

/** Sends one request and waits for its whole answer, whatever its status. */
export async function send({ method, address, query, headers, body, signal }: Call): Promise<Answer> {
  const abort = new AbortController();
  const cancel = () => abort.abort();
  const timer = setTimeout(cancel, TIME_LIMIT);
  // On Android an abort doesn't reject `text()`: it resolves with what has arrived, or never settles.
  const aborted = new Promise<string>((resolve) => abort.signal.addEventListener('abort', () => resolve('')));
  if (signal?.aborted) cancel();
  signal?.addEventListener('abort', cancel);
  const failure = (reason: FailureReason) => new CallFailed(reason, method, address);
  try {
    const full = query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
    const init = { method: method.toUpperCase(), headers, body, signal: abort.signal };
    const response = await fetch(full, init).catch((error) => {
      if (abort.signal.aborted) throw failure(signal?.aborted ? 'cancelled' : 'timeout');
      throw failure(error instanceof MissingFile ? 'missingFile' : 'connection');
    });
    const text = await Promise.race([response.text().catch(() => ''), aborted]);
    if (signal?.aborted) throw failure('cancelled');
    const data = parse(text);
    if (response.ok && isCutShort(response, text, data)) throw failure('cutShort');
    return { status: response.status, data, config: { url: address } };
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}

/** The message of a refusal, if it is a string. */
export function messageOf(body: unknown): string | undefined {
  const message = (body as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message.trim() ? message : undefined;
}

/** Logs which call has failed and why, but never the data that it sent. */
export function logFailure(error: unknown): void {
  if (!(error instanceof CallFailed)) {
    console.warn(error instanceof Error ? error.message : error);
    return;
  }
  const { method, address, answer, reason } = error;
  const message = messageOf(answer?.data);
  console.warn(
    [method.toUpperCase(), withoutQuery(address), answer?.status ?? reason, message].filter(Boolean).join(' '),
  );
}
