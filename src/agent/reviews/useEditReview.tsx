import { useState } from 'react';
import { useAppSelector } from '../../core/store/store';
import type { ShownAgent } from '../actions';
import { canEditReview } from '../rights';
import type { Review } from '../types';
import { AddUpdateReviewModalComponent } from './wizard/AddUpdateReviewModalComponent';

/**
 * The menu item "edit" of a page's reviews, and its dialog. The dialog belongs to the page and not to the review's card,
 * since an expired sign-in removes the menu, and perhaps the card. After the next sign-in only the author may go on.
 */
export function useEditReview(agent: ShownAgent | null) {
  const user = useAppSelector(({ auth }) => auth.user);
  const [review, edit] = useState<Review | null>(null);
  if (review && user && !canEditReview(review, user)) edit(null);
  const editor = agent && review && (
    <AddUpdateReviewModalComponent agent={agent} review={review} onClose={() => edit(null)} />
  );
  return { edit, editor };
}
