/*
 * Decides what a press on the button for a new review does: it opens a sign-in question, a notice
 * that only one review is allowed, or the review wizard. The caller gets the press handler and the
 * dialogs separately and has to render the dialogs, whose visibility follows the one state kept
 * here.
 */
import { useState } from 'react';
import { useAppSelector } from '../../core/store/store';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { SignInQuestion } from '../../kit/dialogs/signIn/SignInQuestion';
import type { ShownAgent } from '../actions';
import { canAddReview, useMay } from '../rights';
import { AddUpdateReviewModalComponent } from './wizard/AddUpdateReviewModalComponent';

export const ADD_REVIEW = 'افزودن نظر جدید';

/** The action of the button "add a review", and its dialogs. Without an `add`, the viewer is shown no button. */
export function useAddReview(agent: ShownAgent) {
  const isOffered = useMay('review', agent);
  const canAdd = useAppSelector(({ auth }) => canAddReview(agent, auth.user));
  // A single value for all three dialogs, so that two of them cannot be open at once.
  const [open, setOpen] = useState<'signIn' | 'onlyOne' | 'wizard' | null>(null);
  const close = () => setOpen(null);

  const add = () => {
    // The button is offered to guests and to users without an agent record, so whoever cannot add
    // here is a guest.
    if (!canAdd) setOpen('signIn');
    else setOpen(agent.my_reviews?.length ? 'onlyOne' : 'wizard');
  };
  const dialogs = (
    <>
      <SignInQuestion
        isVisible={open === 'signIn'}
        text="جهت ثبت نظر برای مشاور باید ثبت نام کرده یا به حساب کاربری خود وارد شوید."
        onHide={close}
      />
      <InfoModalComponent
        visibility={open === 'onlyOne'}
        text="شما مجاز به ثبت بیش از یک نظر برای هر مشاور نیستید. قبلا یک نظر برای این مشاور ثبت کرده اید."
        onHide={close}
      />
      {open === 'wizard' && <AddUpdateReviewModalComponent agent={agent} onClose={close} />}
    </>
  );
  return { add: isOffered ? add : undefined, dialogs };
}
