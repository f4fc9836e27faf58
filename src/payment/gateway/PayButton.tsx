/*
 * Draws one wide button whose label, colour and content follow from its props alone. The caller
 * decides when paying is possible: a `hint` changes the text but doesn't disable the button, only
 * `isEnabled` does.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { tones } from '../look';
import { Spinner } from '../Spinner';

interface PayButtonProps {
  /** The label while paying is not possible yet: what has to be done first. */
  hint?: string;
  isEnabled: boolean;
  /**
   * Shows a spinner, unless there is a hint: that stays readable.
   */
  isBusy?: boolean;
  onPress: () => void;
}

/** The green button across the foot of a screen. */
export function PayButton({ hint, isEnabled, isBusy, onPress }: PayButtonProps) {
  // Serves as the accessible name too, so the button keeps its name while the spinner replaces the
  // text.
  const label = hint ?? 'پرداخت';
  return (
    <Touchable
      aria-label={label}
      disabled={!isEnabled}
      ignoresDoubleTap
      activeOpacity={0.8}
      style={[styles.button, { backgroundColor: isEnabled ? colors.green : tones.muted }]}
      onPress={onPress}
    >
      {isBusy && !hint ? (
        <Spinner color={colors.white} />
      ) : (
        <PersianTextMediumComponent style={{ fontSize: hint ? 12 : 15, color: colors.white }}>
          {label}
        </PersianTextMediumComponent>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { height: 48, alignItems: 'center', justifyContent: 'center' } });
