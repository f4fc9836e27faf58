import { vi } from 'vitest';
import { openMarketplace } from '../../server/testing';
import { bared, type Reply, respond } from './faults';

/** The faults in which the marketplace handles the call, and only the answer is lost. */
const arriving: Reply[] = ['lost', 'late', 'cut'];

type Marketplace = ReturnType<typeof openMarketplace>;

interface SentCall {
  /** Method and path: "GET /api/user". */
  call: string;
  query: string;
  /** Parsed when it is JSON. */
  // biome-ignore lint/suspicious/noExplicitAny: each test knows what its call carries
  body: any;
  signal?: AbortSignal | null;
}

/** "GET /api/user" or only "/api/user" names a call exactly; a pattern is tried on its method and path. */
export type CallName = string | RegExp;

const names = (name: CallName, call: string) =>
  typeof name === 'string' ? call === name || call.endsWith(` ${name}`) : name.test(call);

/** Returns the first rule that still applies to the call, and counts this as one use. */
function take<Rule extends { name: CallName; times: number }>(rules: Set<Rule>, call: string) {
  const rule = [...rules].find(({ name, times }) => times > 0 && names(name, call));
  if (rule) rule.times -= 1;
  return rule;
}

let shared: Marketplace | undefined;

/** One for all tests of a file: seeding it takes a while. */
function sharedMarketplace(): Marketplace {
  shared ??= openMarketplace();
  return shared;
}

/** Sends the app's calls to the local marketplace, over a network that can be told to fail or to be slow. */
export function connect(marketplace = sharedMarketplace()) {
  const calls: SentCall[] = [];
  const faults = new Set<{ name: CallName; reply: Reply; times: number }>();
  const holds = new Set<{ name: CallName; released: Promise<void>; times: number }>();
  const running = new Set<Promise<unknown>>();

  async function answer(address: string, { signal, ...init }: RequestInit) {
    const { pathname, search } = new URL(address);
    const call = `${init.method} ${pathname}`;
    const body = typeof init.body === 'string' ? JSON.parse(init.body) : init.body;
    calls.push({ call, query: search, body, signal });
    const hold = take(holds, call);
    if (hold) await hold.released;
    signal?.throwIfAborted();
    const fault = take(faults, call);
    if (fault && arriving.includes(fault.reply)) await marketplace.app.request(address, init);
    if (fault?.reply === 'bare') return bared(await marketplace.app.request(address, init));
    return fault ? respond(fault.reply, signal) : marketplace.app.request(address, init);
  }

  vi.stubGlobal('fetch', (address: string, init: RequestInit = { method: 'GET' }) => {
    const response = answer(address, init);
    const ended: Promise<unknown> = response.catch(() => {}).then(() => running.delete(ended));
    running.add(ended);
    return response;
  });

  return {
    ...marketplace,
    calls,
    sent: (name: CallName) => calls.filter(({ call }) => names(name, call)),
    /** Gives the named calls this reply from now on, or so many times. Returns a function that ends the fault. */
    fail(name: CallName, reply: Reply, times = Number.POSITIVE_INFINITY) {
      const fault = { name, reply, times };
      faults.add(fault);
      return () => void faults.delete(fault);
    },
    /** Delays the named calls, or so many of them. Returns a function that lets them continue. */
    hold(name: CallName, times = Number.POSITIVE_INFINITY) {
      let release = () => {};
      const released = new Promise<void>((resolve) => {
        release = resolve;
      });
      const hold = { name, released, times };
      holds.add(hold);
      return () => {
        holds.delete(hold);
        release();
      };
    },
    /** Resolves once all running calls have ended. */
    answered: () => Promise.all(running),
  };
}

export type Server = ReturnType<typeof connect>;

/** For `fail` and `hold`. */
export const anyCall = /./;
