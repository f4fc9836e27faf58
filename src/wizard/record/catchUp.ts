import type { Advertisement } from '../../advertisement/types';
import { mergeChange } from '../../core/http/mergeChange';
import type { StoreState, Thunk } from '../../core/store/store';
import { setStoredHome } from '../actions';
import type { PartName, Parts } from './parts';
import { withPricePerMeter } from './prices';
import { partsOf, type SomeParts, writeParts } from './refill';
import { isOfOtherKind } from './visibility';

// While a home is being edited, another edit or another device may change it. So the record is merged with the newest
// copy: a field that the user has changed keeps their value, and any other gets the server's. In a list that the user
// has changed, this goes for each of its items.
//
// After a save without an answer, the server may have stored what was sent. So a field that the user has set back since
// then counts as changed too: it differs from the record that was sent.

type WizardRecord = StoreState['advertisement']['store'];
type Fields = Record<string, unknown>;
const isSame = (one: unknown, other: unknown) => JSON.stringify(one ?? null) === JSON.stringify(other ?? null);

/**
 * What a copy of the home says. A field that only other kinds of homes have is empty there, which says nothing: the form
 * keeps it, and shows it again when the user goes back to such a kind.
 */
function saidBy(home: Advertisement): SomeParts {
  const parts = partsOf(home);
  const isSaid = ([key, value]: [string, unknown]) => value !== null || !isOfOtherKind(parts as Parts, key);
  return Object.fromEntries(
    Object.entries(parts).map(([name, part]) => [name, Object.fromEntries(Object.entries(part).filter(isSaid))]),
  );
}

/** One part of the record, merged. Null if the newer copy changes nothing in it. */
function mergePart(written: Fields, older: Fields[], newer: Fields): Fields | null {
  const isChanged = (part: Fields, key: string) => older.some((copy) => !isSame(part[key], copy[key]));
  // A new area also changes the total. A total that changed only for this reason is replaced by the server's new price.
  const isTotalDerived = !isChanged(written, 'price_per_meter') && isChanged(newer, 'price_per_meter');
  const isWritten = (key: string) => isChanged(written, key) && !(key === 'total_price' && isTotalDerived);
  const taken = Object.entries(newer).flatMap(([key, value]) => {
    if (!isChanged(newer, key)) return [];
    const before = older.map((copy) => copy[key]);
    const merged = isWritten(key) ? mergeChange(written[key], before, value) : value;
    return isSame(merged, written[key]) ? [] : [[key, merged]];
  });
  return taken.length ? { ...written, ...Object.fromEntries(taken) } : null;
}

/** The parts of the record that a newer copy of its home changes, merged. `before`: the copies that it was written on. */
function merge(record: WizardRecord, before: SomeParts[], newer: SomeParts): SomeParts {
  const copies = [...before, ...record.sentRecords];
  const merged: SomeParts = Object.fromEntries(
    Object.entries(newer).flatMap(([key, part]) => {
      const name = key as PartName;
      const older = copies.map((copy) => ({ ...copy[name] }));
      const mergedPart = mergePart({ ...record[name] }, older, part);
      return mergedPart ? [[name, mergedPart]] : [];
    }),
  );
  const { area } = merged.estate ?? record.estate;
  return Object.fromEntries(Object.entries(merged).map(([name, part]) => [name, withPricePerMeter(part, area)]));
}

/** The record to save: the wizard's, merged with the newest copy of the home. */
export function withNewest(record: WizardRecord, newest: Advertisement): Parts {
  const merged = record.storedHome && merge(record, [partsOf(record.storedHome)], saidBy(newest));
  return { ...record, ...merged } as Parts;
}

/**
 * Merges the wizard's record with `newest`, if both are about the same home. After a save, `sent` is the record that
 * was saved, or each of those of which one was saved.
 */
export const catchUp =
  (newest: Advertisement, ...sent: Parts[]): Thunk =>
  (dispatch, getState) => {
    const record = getState().advertisement.store;
    if (record.storedHome?.id !== newest.id) return;
    const merged = merge(record, sent.length ? sent : [partsOf(record.storedHome)], saidBy(newest));
    dispatch(setStoredHome(newest));
    dispatch(writeParts(merged));
  };

/** Whether the user has written something that the server's copy of the home lacks. */
export const hasUnsaved = ({ advertisement: { store: record } }: StoreState) =>
  Object.entries(record.storedHome ? saidBy(record.storedHome) : {}).some(([name, stored]) => {
    const written: Fields = { ...record[name as PartName] };
    return Object.entries(stored).some(([key, value]) => !isSame(written[key], value));
  });
