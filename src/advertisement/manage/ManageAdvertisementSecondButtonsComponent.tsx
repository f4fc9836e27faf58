/*
 * Lets the owner edit a home or spend a credit to move it to the top. Edits go through a list of
 * choices to steps of the wizard. A move passes the status check, the question and the credit
 * check before it is requested. Its success is not read from the request but from the next record,
 * which `useMovedToTop` compares with the one before.
 */
import { useEffect, useRef, useState } from 'react';
import { format } from '../../core/format';
import { useAppDispatch } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { ListChoiceModalComponent } from '../../kit/dialogs/choice/ListChoiceModalComponent';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { colors } from '../../kit/theme/colors';
import { navigateToFifthStep, navigateToSeventhStep, navigateToSixthStep } from '../../wizard/start';
import type { SectionProps } from '../profile/sections/sections';
import type { Advertisement } from '../types';
import { ButtonPair } from './ButtonPair';
import { updateLadderedAtRequest } from './requests';
import { useConfirmation } from './useConfirmation';

const NOT_LIVE = 'تا قبل از تائید آگهی امکان بروزرسانی وجود ندارد.';
const NO_CREDITS = 'تعداد مجاز بروزرسانی این آگهی به پایان رسیده است. در صورت نیاز آگهی خود را ارتقاء دهید';
const MOVED = 'آگهی شما بروزرسانی شد. بروزرسانی باقیمانده: {0}';

/** Change the home, or move it to the top of the lists. */
export function ManageAdvertisementSecondButtonsComponent({ advertisement: home }: SectionProps) {
  const dispatch = useAppDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  // One dialog serves the refusals and the success message, so a later message replaces an earlier
  // one.
  const [info, setInfo] = useState({ text: '', isVisible: false });
  const say = (text: string) => setInfo({ text, isVisible: true });

  // The credits are checked after the yes, on the home that the question was about. With 0 credits
  // nothing is sent.
  const move = useConfirmation(home, (asked) => {
    if (asked.update_credits > 0) dispatch(updateLadderedAtRequest(asked));
    else say(NO_CREDITS);
  });
  // `home` is the new record by then, so a move that started with 6 credits reports 5.
  useMovedToTop(home, () => say(format(MOVED, home.update_credits)));

  const edits = [
    { text: 'ویرایش مشخصات آگهی', onPress: () => dispatch(navigateToSixthStep(home)) },
    { text: 'ویرایش آدرس ملک', onPress: () => dispatch(navigateToFifthStep(home)) },
    { text: 'ویرایش تصاویر', onPress: () => dispatch(navigateToSeventhStep(home)) },
  ];

  return (
    <>
      <ButtonPair
        right={{ text: 'ویرایش', onPress: () => setIsChoosing(true) }}
        left={{
          text: `${home.update_credits} بروزرسانی`,
          onPress: () => (home.status === 'LIVE' ? move.ask() : say(NOT_LIVE)),
        }}
      />
      <ListChoiceModalComponent
        title="ویرایش"
        isVisible={isChoosing}
        onHide={() => setIsChoosing(false)}
        data={edits.map((edit) => ({ ...edit, color: colors.dark, fontSize: 12 }))}
      />
      <ConfirmModalComponent text="آیا از بروزرسانی آگهی خود مطمئن هستید ؟" {...move.question} />
      <InfoModalComponent
        text={info.text}
        visibility={info.isVisible}
        onHide={() => setInfo({ ...info, isVisible: false })}
      />
    </>
  );
}

/** Calls `onMoved` when the record shows a new move to the top, even if the answer only came after a retry. */
function useMovedToTop(home: Advertisement, onMoved: () => void) {
  const last = useRef(home);
  // There is no dependency list on purpose of the comparison: the effect runs after each render,
  // so `last` holds the record of the render before.
  useEffect(() => {
    const before = last.current;
    last.current = home;
    // Both signs are needed, such as credits from 6 to 5 together with a new `laddered_at`. A
    // change of just one of them is not taken for a move.
    const isMoved = home.update_credits < before.update_credits && home.laddered_at !== before.laddered_at;
    // Without the check of the id, going from a home with 6 credits to another with 2 would look
    // like a move.
    if (isMoved && home.id === before.id) onMoved();
  });
}
