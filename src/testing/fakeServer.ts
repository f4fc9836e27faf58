import { vi } from 'vitest';
import { type Reply, respond } from './faults';

/**
 * Answers the app's calls without a marketplace: by method and path, "GET /api/user", with one reply after another,
 * the last of them again and again. Returns the calls that came in.
 */
export function serve(replies: Record<string, Reply | Reply[]>) {
  const waiting = new Map(Object.entries(replies).map(([call, reply]) => [call, [reply].flat()]));
  const calls: { call: string; query: string; body: unknown; headers: Record<string, string> }[] = [];
  vi.stubGlobal('fetch', (address: string, { method, body, headers, signal }: RequestInit) => {
    const { pathname, search } = new URL(address);
    const call = `${method} ${pathname}`;
    calls.push({ call, query: search, body, headers: headers as Record<string, string> });
    const queue = waiting.get(call) ?? [{ status: 404, body: {} }];
    return respond(queue.length > 1 ? queue.shift()! : queue[0], signal);
  });
  return calls;
}
