import { MissingFile } from '../../platform/media/missingFile';
import { TIME_LIMIT } from '../../platform/timeLimit';

/** An answer of the server, as the callers of the HTTP layers know it. */
export interface Answer {
  status: number;
  /** The parsed body; null when it is empty, undefined when it is no JSON. */
  data: unknown;
  /** The address that was asked, without the query that `params` made. */
  config: { url: string };
}

export type FailureReason =
  | 'refused'
  | 'empty'
  | 'unreadable'
  | 'connection'
  | 'timeout'
  /** The server has said yes, and the rest of its answer never came. */
  | 'cutShort'
  | 'missingFile'
  | 'cancelled'
  /** Its user has signed out before the answer. Callers are told that it was cancelled. */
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
  /** What `params` made, without the question mark. */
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
 * On Android a body that breaks off is read as if it were whole. It shows in JSON that doesn't end, or in nothing at
 * all where the server hasn't said that nothing would come.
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
  // On Android an abort doesn't fail the reading of a body: that gives what has come, or never ends.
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

/** What the server says in a refusal, if that is a text. */
export function messageOf(body: unknown): string | undefined {
  const message = (body as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message.trim() ? message : undefined;
}

/** Names the call and what went wrong; never what it carried. */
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
