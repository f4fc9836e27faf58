import type { Action } from './store';

/** The action types that announce a call and its two ends. */
export type RequestTypes = readonly [request: string, success: string, failure: string];

/** The reducer of a flag that several calls share: the first of them to end clears it. */
export function busyFlag(...calls: RequestTypes[]) {
  const starts = calls.map(([request]) => request);
  const ends = calls.flatMap(([, success, failure]) => [success, failure]);
  return (isBusy = false, { type }: Action): boolean => starts.includes(type) || (isBusy && !ends.includes(type));
}

/** The reducer of a flag that says whether a call has failed, until it is sent again. */
export const failedFlag =
  ([request, success, failure]: RequestTypes) =>
  (hasFailed = false, { type }: Action): boolean =>
    type === failure || (hasFailed && type !== request && type !== success);
