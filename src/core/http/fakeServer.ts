import { vi } from 'vitest';

/** `offline` breaks the connection, `silent` never answers, a text is sent as it is. */
type Reply = 'offline' | 'silent' | { status?: number; body?: unknown; text?: string };

/**
 * Answers the app's calls in a test: by method and path, "GET /api/user", with one reply after another, the last of
 * them again and again. Returns the calls that came in.
 */
export function serve(replies: Record<string, Reply | Reply[]>) {
  const waiting = new Map(Object.entries(replies).map(([call, reply]) => [call, [reply].flat()]));
  const calls: { call: string; query: string; body: unknown; headers: Record<string, string> }[] = [];
  vi.stubGlobal('fetch', async (address: string, { method, body, headers, signal }: RequestInit) => {
    const { pathname, search } = new URL(address);
    const call = `${method} ${pathname}`;
    calls.push({ call, query: search, body, headers: headers as Record<string, string> });
    const queue = waiting.get(call) ?? [{ status: 404, body: {} }];
    const reply = queue.length > 1 ? queue.shift()! : queue[0];
    if (reply === 'offline') throw new TypeError('Failed to fetch');
    if (reply === 'silent') {
      return new Promise((_, reject) => signal!.addEventListener('abort', () => reject(signal!.reason)));
    }
    const { status = 200, body: answer = {}, text = JSON.stringify(answer) } = reply;
    return new Response(text || null, { status });
  });
  return calls;
}
