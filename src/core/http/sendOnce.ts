import { isPage } from '../lists/pages';
import type { Page } from '../types';
import { type Answer, type Call, CallFailed, send } from './send';
import type { CallOptions } from './types';

const isGood = ({ status, data }: Answer) => status >= 200 && status < 300 && !!data;

const read = (call: Call, address: string) => send({ ...call, method: 'GET', address, body: undefined });

/** Reads what shows whether an earlier try has arrived. If that fails, it stays unknown, as after a time-out. */
async function lookUp(call: Call, address: string, isReadable = (_: unknown) => true): Promise<Answer> {
  const answer = await read(call, address);
  // Signs the user out, as any 401 does. Otherwise each further look would fail too.
  if (answer.status === 401) throw new CallFailed('refused', 'GET', address, answer);
  if (!isGood(answer) || !isReadable(answer.data)) throw new CallFailed('timeout', 'GET', address);
  return answer;
}

/** Looks for a new record on the first and on the last page of its list, since the server may sort it either way. */
async function findMade(call: Call, isMade: NonNullable<CallOptions['isMade']>) {
  const readPage = async (query?: string) =>
    (await lookUp({ ...call, query }, call.address, isPage)).data as Page<{ id: number }>;
  const first = await readPage();
  const made = first.data.find(isMade);
  if (made || !(first.last_page > 1)) return made;
  return (await readPage(`page=${first.last_page}`)).data.find(isMade);
}

/**
 * Sends a call that an earlier try may already have carried out, although its answer was lost. If `answerIfDone` finds
 * the change in the record, or `isMade` the new record in the user's list, nothing is sent. A deletion is always sent,
 * and a 404 counts as its success.
 */
export async function sendOnce(call: Call, options: CallOptions, isRetry: boolean): Promise<Answer> {
  const { address } = call;
  if (options.answerIfDone) {
    const record = await read(call, address.slice(0, address.lastIndexOf('/')));
    if (!isGood(record)) return record;
    const data = options.answerIfDone(record.data);
    if (data) return { ...record, data };
  }
  if (options.isMade && (isRetry || options.mayBeMade)) {
    const made = await findMade(call, options.isMade);
    if (made) return lookUp(call, `${address}/${made.id}`);
  }
  const answer = await send(call);
  // A 404 without JSON comes from a proxy, not from the server. And with `read`, the answer has to be a record.
  const isGone = call.method.toUpperCase() === 'DELETE' && answer.status === 404 && !!answer.data && !options.read;
  return isGone ? { ...answer, status: 200 } : answer;
}
