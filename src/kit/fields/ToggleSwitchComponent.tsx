import { StyleSheet } from 'react-native';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { ToggleSwitch } from './ToggleSwitch';

interface ToggleSwitchComponentProps {
  isActive?: boolean;
  switchText?: string;
  onChange?: (isActive: boolean) => void;
}

/** The switch of the stack's pages: it keeps the user's choice until its parent passes another state. */
export function ToggleSwitchComponent({ isActive, switchText, onChange }: ToggleSwitchComponentProps) {
  return (
    <ToggleSwitch isActive={isActive} follow="changed" label={switchText} onChange={onChange}>
      <PersianTextRegularComponent style={styles.label}>{switchText}</PersianTextRegularComponent>
    </ToggleSwitch>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 11, color: colors.dark },
});
