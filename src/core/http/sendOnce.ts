import { type Answer, type Call, send } from './send';
import type { CallOptions } from './types';

const isGood = ({ status, data }: Answer) => status >= 200 && status < 300 && !!data;

/**
 * Sends a call whose earlier try may have arrived, although its answer was lost. If `answerIfDone` finds it in the
 * record, nothing is sent. A deletion is sent again: when there is nothing left to delete, it is done.
 */
export async function sendOnce(call: Call, { answerIfDone, read }: CallOptions): Promise<Answer> {
  if (answerIfDone) {
    const address = call.address.slice(0, call.address.lastIndexOf('/'));
    const record = await send({ ...call, method: 'GET', address, body: undefined });
    if (!isGood(record)) return record;
    const data = answerIfDone(record.data);
    if (data) return { ...record, data };
  }
  const answer = await send(call);
  // A page that is no JSON comes from the network. And where the answer is read, it has to be the server's record.
  const isGone = call.method.toUpperCase() === 'DELETE' && answer.status === 404 && !!answer.data && !read;
  return isGone ? { ...answer, status: 200 } : answer;
}
