/*
 * Draws a button of fixed size in one of two looks, red with a white label or white with a dark
 * one. Other props pass through to `Touchable`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Touchable, type TouchableProps } from '../../kit/buttons/Touchable';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';

interface LargeButtonProps extends TouchableProps {
  /** White, for the less important one of two buttons. */
  isSecond?: boolean;
  textStyle?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** The pill-shaped button of the sign-up and sign-in screens. */
export function LargeButtonComponent({ isSecond = false, textStyle, style, children, ...rest }: LargeButtonProps) {
  // `activeOpacity` stands before the spread, so a caller can replace it. The caller's styles come
  // last in their lists and win over both looks.
  return (
    <Touchable activeOpacity={0.9} {...rest} style={[styles.button, isSecond && styles.second, style]}>
      <PersianTextRegularComponent style={[styles.label, isSecond && styles.secondLabel, textStyle]}>
        {children}
      </PersianTextRegularComponent>
    </Touchable>
  );
}

/**
 * The width equals that of `RoundedInputComponent`, so buttons and fields line up. A radius of 30
 * exceeds half the height, 20.5, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  button: {
    width: 293,
    height: 41,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: colors.red,
  },
  second: { borderWidth: 1, borderColor: colors.lightGray, backgroundColor: colors.white },
  label: { fontSize: 14, textAlign: 'center', color: colors.white },
  secondLabel: { color: colors.dark },
});
