/*
 * Draws the wide button that submits a form, on top of Touchable. It passes `ignoresDoubleTap`,
 * since a second tap could submit the same form again.
 */
import { StyleSheet } from 'react-native';
import { ButtonDictionary } from '../../reference/dictionary';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { Touchable } from './Touchable';

export interface BottomActionButtonProps {
  text?: string;
  /**
   * False blocks presses and also turns the button grey, whatever `isGrey` says.
   */
  isEnable?: boolean;
  /** Grey, but it can still be pressed: `onPress` then says what is missing. */
  isGrey?: boolean;
  onPress?: () => void;
}

/** The button across the foot of a form. */
export function BottomActionButtonComponent({
  text = ButtonDictionary.store_and_continue.fa,
  isEnable = true,
  isGrey = false,
  onPress,
}: BottomActionButtonProps) {
  // Blue needs both `isEnable` and not `isGrey`. With `isEnable` true and `isGrey` true the button
  // is grey, yet `onPress` still runs.
  return (
    <Touchable
      disabled={!isEnable}
      ignoresDoubleTap
      onPress={onPress}
      activeOpacity={0.8}
      style={[styles.button, isEnable && !isGrey && styles.active]}
    >
      <PersianTextMediumComponent style={styles.text}>{text}</PersianTextMediumComponent>
    </Touchable>
  );
}

/**
 * Grey is the base color. `active` comes later in the style array, so its blue wins.
 */
const styles = StyleSheet.create({
  button: {
    height: 50,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#A2AABB',
  },
  active: { backgroundColor: colors.blue },
  text: { fontSize: 14, color: colors.white },
});
