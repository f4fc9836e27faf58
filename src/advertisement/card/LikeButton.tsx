/*
 * Shows whether a home is liked and sends the opposite on a press. It keeps no like of its own:
 * `isLiked` comes from outside, so the colour and the pressed state change only when the parent
 * passes a new value. Its own state only tells whether the sign-in dialog is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCall } from '../../core/http/useCall';
import { useAppStore } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Login } from '../../kit/dialogs/signIn/Login';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { sendAdvertisementDislikeRequest, sendAdvertisementLikeRequest } from '../requests';
import type { CardLook } from './looks';

interface LikeButtonProps {
  id: number;
  isLiked: boolean;
  heart: CardLook['heart'];
}

/** Likes a home or takes the like back. It changes once the server has answered. Guests are asked to sign up first. */
export function LikeButton({ id, isLiked, heart }: LikeButtonProps) {
  const { getState } = useAppStore();
  const { isRunning, send } = useCall();
  const [isAsking, setIsAsking] = useState(false);

  // Looks up the user at the moment of the press, not while drawing, so somebody who has just
  // signed in is recognised, and the hearts of a long list don't redraw when the account changes.
  const press = () => {
    if (!getState().auth.user) setIsAsking(true);
    else send(isLiked ? sendAdvertisementDislikeRequest(id) : sendAdvertisementLikeRequest(id));
  };

  return (
    <>
      <Touchable
        aria-label="پسندیدن"
        aria-pressed={isLiked}
        hitSlop={8}
        disabled={isRunning}
        ignoresDoubleTap
        onPress={press}
        style={[styles.button, { backgroundColor: isLiked ? heart.liked : heart.plain }, isRunning && styles.busy]}
      >
        <IconComponent name="heart" size={14} color={colors.white} />
      </Touchable>
      {isAsking && <Login isVisible onHide={() => setIsAsking(false)} />}
    </>
  );
}

/**
 * The centre lies 34 + 16 = 50 above the card's bottom, which is the footer's least height, so the
 * heart straddles the edge of the photo. It ends 15 + 32 = 47 from the left, and the footer's
 * price starts at 57. Move or widen it together with `HEART` there.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 34,
    left: 15,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow('0 1px 4px #00000040'),
  },
  busy: { transform: [{ scale: 0.85 }] },
});
