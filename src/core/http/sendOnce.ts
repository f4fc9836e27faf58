import { type Answer, type Call, send } from './send';
import type { CallOptions } from './types';

const isGood = ({ status, data }: Answer) => status >= 200 && status < 300 && !!data;

/**
 * Sends a call that an earlier try may already have carried out, although its answer was lost. If `answerIfDone` finds
 * the change in the record, nothing is sent. A deletion is always sent, and a 404 counts as its success.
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
  // A 404 without JSON comes from a proxy, not from the server. And with `read`, the answer has to be a record.
  const isGone = call.method.toUpperCase() === 'DELETE' && answer.status === 404 && !!answer.data && !read;
  return isGone ? { ...answer, status: 200 } : answer;
}
