import type { Action } from '../../core/store/actions';
import { dealOf, type PartName, type Parts } from './parts';

/** One of the creators of `changes.ts`. */
export interface Change<Value> {
  (value: Value): Action;
  field: string;
  parts: PartName[];
}

/** Reads the field that a creator sets. If several price records have it, reads that of the record's own kind. */
export const storedBy =
  <Value>({ field, parts }: Change<Value>) =>
  (record: Parts) =>
    ((parts.length > 1 ? dealOf(record) : record[parts[0]]) as Record<string, Value | undefined>)[field];
