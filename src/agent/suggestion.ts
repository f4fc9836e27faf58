import type { StoredPage } from '../core/lists/pages';
import type { Listed } from './types';

/** Writes the viewer's recommendation, or its withdrawal, into the draft of an agent or an agency. */
export function markSuggested(draft: Partial<Listed>, isSuggested: boolean) {
  // A record that was fetched in the meantime has counted it already.
  if (!!draft.is_suggested === isSuggested) return;
  draft.is_suggested = isSuggested;
  draft.number_of_suggestions = (draft.number_of_suggestions ?? 0) + (isSuggested ? 1 : -1);
}

/** The agents or agencies of a list without the viewer's recommendations, which a sign-out removes. */
export const withoutSuggestions = <List extends StoredPage<Listed>>(list: List): List => ({
  ...list,
  data: list.data.map((row) => ({ ...row, is_suggested: false })),
});
