/*
 * Draws a menu button over a review and offers the actions that the viewer has a right to. Editing
 * is handed to the parent through `onEdit`, while deleting is sent from here through `useCall`.
 * Without any right the component renders nothing, so parents can place it without checking first.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCall } from '../../core/http/useCall';
import { useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ListChoiceModalComponent } from '../../kit/dialogs/choice/ListChoiceModalComponent';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { canDeleteReview, canEditReview } from '../rights';
import type { Review } from '../types';
import { requestDeleteAgentReview } from './requests';

interface OptionsButtonProps {
  review: Review;
  onEdit: (review: Review) => void;
  /** Called as soon as the deletion is sent, without waiting for the answer. */
  onDelete?: () => void;
}

/** The menu in the lower left corner of a review, for viewers who may edit or delete it. */
export function OptionsButtonComponent({ review, onEdit, onDelete }: OptionsButtonProps) {
  const user = useAppSelector((state) => state.auth.user);
  // `isRunning` disables the button during the deletion, so the menu can't be opened to send it a
  // second time.
  const { isRunning, send } = useCall();
  const [isChoosing, setIsChoosing] = useState(false);

  // The request is sent before `onDelete`, because the parent may leave the page there and take
  // this component with it.
  const remove = () => {
    send(requestDeleteAgentReview(review));
    onDelete?.();
  };
  // Each entry carries its own right. A viewer who may delete but not edit gets a menu with one
  // entry.
  const choices = [
    { can: canEditReview, text: 'ویرایش نظر', color: colors.dark, fontSize: 13, onPress: () => onEdit(review) },
    { can: canDeleteReview, text: 'حذف نظر', color: '#EE4957', fontSize: 13, onPress: remove },
  ].filter(({ can }) => can(review, user));

  // Comes after all hooks, which React needs to run in the same order on each render, also when
  // the rights change.
  if (!choices.length) return null;
  return (
    <>
      <Touchable
        aria-label="گزینه های نظر"
        disabled={isRunning}
        style={styles.button}
        onPress={() => setIsChoosing(true)}
      >
        <IconComponent name="menu" size={16} color={colors.dark} />
      </Touchable>
      <ListChoiceModalComponent
        isVisible={isChoosing}
        title="ویرایش"
        data={choices}
        onHide={() => setIsChoosing(false)}
      />
    </>
  );
}

/**
 * The position is absolute, so the button sits in the corner of the view around it and takes no
 * room in the layout. The icon of 16 leaves 14 on each side for the finger.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
