import type { Call } from './http';
import { user } from './http';
import type { Account } from './state';

/** Recommending twice changes nothing, nor does taking back what was never said. */
export function suggest(call: Call, { suggested_by }: { suggested_by: Set<Account['id']> }) {
  suggested_by.add(user(call).id);
  return call.json({});
}

export function takeBack(call: Call, { suggested_by }: { suggested_by: Set<Account['id']> }) {
  suggested_by.delete(user(call).id);
  return call.json({});
}
