import type { Action } from './actions';
import type { AnyRequestTypes } from './requestTypes';

/** The reducer of a flag that several calls share: the first of them to end clears it. */
export function busyFlag(...calls: AnyRequestTypes[]) {
  const starts = calls.map(({ request }) => request.type);
  const ends = calls.flatMap(({ success, failure }) => [success.type, failure.type]);
  return (isBusy = false, { type }: Action): boolean => starts.includes(type) || (isBusy && !ends.includes(type));
}

/** The reducer of a flag that says whether a call has failed, until it is sent again. */
export const failedFlag =
  ({ request, success, failure }: AnyRequestTypes) =>
  (hasFailed = false, { type }: Action): boolean =>
    type === failure.type || (hasFailed && type !== request.type && type !== success.type);
