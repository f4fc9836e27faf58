import type { Store } from '@reduxjs/toolkit';
import { onBackground } from '../../platform/shell/appState';
import { readRecord, writeRecord } from '../../platform/storage/storage';
import { isPage } from '../lists/pages';
import type { Action } from './actions';
import { dataAction } from './actions';
import type { StoreState } from './store';

type Branches = Partial<StoreState>;

/** Carries the branches that were saved on the device. */
export const restoreBranches = dataAction<Branches>('STORE_RESTORE');

/** A record of the device that holds some branches of the store between runs. */
export interface SavedRecord {
  name: string;
  /** The branches, each with the names of its fields that are not saved. */
  branches: { [Key in keyof StoreState]?: (keyof StoreState[Key])[] };
  /**
   * What each new version of the record adds to the one before it, oldest first; the version is their number.
   * What a saved branch lacks has its initial value: only what has moved or changed its meaning needs a step here.
   */
  upgrades: ((branches: Branches) => Branches)[];
}

const rowsKept = 20;
const busyFlags = ['isFetching', 'is_fetching'];

/** A copy for saving: without functions, with busy flags reset, and with only the first page of a long list. */
export function compact(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(compact);
  if (typeof value !== 'object' || value === null) return value;
  const shortened =
    isPage(value) && 'current_page' in value && value.data.length > rowsKept
      ? {
          ...value,
          data: value.data.slice(0, rowsKept),
          current_page: 1,
          to: rowsKept,
          // Lets the removed rows be loaded again, even if the whole list had been loaded.
          next_page_url: value.next_page_url ?? value.last_page_url,
        }
      : value;
  return Object.fromEntries(
    Object.entries(shortened)
      .filter(([, field]) => typeof field !== 'function')
      .map(([key, field]) => [key, busyFlags.includes(key) ? false : compact(field)]),
  );
}

function readBranches(text: string, { upgrades }: SavedRecord): Branches {
  const { version, branches } = JSON.parse(text);
  return version <= upgrades.length ? upgrades.slice(version).reduce((older, upgrade) => upgrade(older), branches) : {};
}

const writeDelay = 1000;

/**
 * Restores the saved branches, and saves them again when they change: after a delay, or when the app goes to the
 * background. A sign-in or sign-out is saved immediately. Returns a function that stops the saving.
 */
export async function persistStore(store: Store<StoreState, Action>, records: SavedRecord[]): Promise<() => void> {
  const texts = await Promise.all(records.map(({ name }) => readRecord(name)));
  for (const [place, text] of texts.entries()) {
    try {
      if (text) store.dispatch(restoreBranches(readBranches(text, records[place])));
    } catch {
      // Its branches keep their initial values. The error is not logged: it may quote the record, which holds a token.
      console.warn('A saved record could not be restored', records[place].name);
    }
  }

  let written = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    for (const { name, branches, upgrades } of records) {
      const kept = Object.entries(branches) as [keyof StoreState, string[]][];
      if (kept.every(([key]) => state[key] === written[key])) continue;
      const fields = kept.map(([key, leftOut]) => [
        key,
        Object.fromEntries(Object.entries(state[key]).filter(([field]) => !leftOut.includes(field))),
      ]);
      writeRecord(name, JSON.stringify({ version: upgrades.length, branches: compact(Object.fromEntries(fields)) }));
    }
    written = state;
  };
  const stopListening = store.subscribe(() => {
    const { accessToken, user } = store.getState().auth;
    const hasSessionChanged = accessToken !== written.auth.accessToken || user?.id !== written.auth.user?.id;
    if (hasSessionChanged) write();
    else timer ??= setTimeout(write, writeDelay);
  });
  const stopWatching = onBackground(write);
  return () => {
    clearTimeout(timer);
    stopListening();
    stopWatching();
  };
}
