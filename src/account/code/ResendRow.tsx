/*
 * Lets the user ask for another code once the countdown has ended. A press only dispatches
 * `resend`; `useResendCountdown` sees in the store that a code was sent, starts the seconds again
 * and calls `onSent`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { VerificationDictionary } from './texts';
import { useResendCountdown } from './useResendCountdown';

interface ResendRowProps {
  resend: () => Thunk<Promise<unknown>>;
  /**
   * `isOpening` tells the code sent before the screen opened from one requested here.
   */
  onSent: (isOpening: boolean) => void;
}

/** Shows the seconds until another code can be requested, and the button for it. */
export function ResendRow({ resend, onSent }: ResendRowProps) {
  const dispatch = useAppDispatch();
  const seconds = useResendCountdown(onSent);
  const [isSending, setIsSending] = useState(false);
  // The seconds stay at 0 while a request is under way, so `isSending` is needed to block a second
  // press.
  const isReady = seconds === 0 && !isSending;

  const press = async () => {
    setIsSending(true);
    // Awaited so that the button stays disabled until the request is done.
    await dispatch(resend());
    setIsSending(false);
  };

  return (
    <View style={styles.row}>
      <PersianTextRegularComponent style={styles.text}>{`(${seconds} ثانیه)`}</PersianTextRegularComponent>
      <Touchable disabled={!isReady} hitSlop={10} onPress={press}>
        <PersianTextRegularComponent style={[styles.text, isReady && styles.ready]}>
          {VerificationDictionary.resend}
        </PersianTextRegularComponent>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', justifyContent: 'center', gap: 6 },
  text: { fontSize: 13, color: colors.dark },
  ready: { color: colors.blue },
});
