/** An answer of the server, as the callers of the HTTP layers know it. */
export interface Answer {
  status: number;
  /** The parsed body; null when it is empty, undefined when it is no JSON. */
  data: unknown;
  /** The address that was asked, without the query that `params` made. */
  config: { url: string };
}

export type FailureReason = 'refused' | 'empty' | 'unreadable' | 'connection' | 'timeout' | 'cancelled';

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

export const timeout = 31_000;

const withoutQuery = (address: string) => address.split('?')[0];

function parse(text: string): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Sends one request and waits for its whole answer, whatever its status. */
export async function send({ method, address, query, headers, body, signal }: Call): Promise<Answer> {
  const abort = new AbortController();
  const cancel = () => abort.abort();
  let isLate = false;
  const timer = setTimeout(() => {
    isLate = true;
    abort.abort();
  }, timeout);
  if (signal?.aborted) cancel();
  signal?.addEventListener('abort', cancel);
  try {
    const full = query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
    const response = await fetch(full, { method: method.toUpperCase(), headers, body, signal: abort.signal });
    return { status: response.status, data: parse(await response.text()), config: { url: address } };
  } catch {
    const reason = isLate ? 'timeout' : abort.signal.aborted ? 'cancelled' : 'connection';
    throw new CallFailed(reason, method, address);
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
