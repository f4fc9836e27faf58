import { Text } from '../text/SizedText';
import { ToggleSwitch } from './ToggleSwitch';

interface SwitchProps {
  isActive?: boolean;
  title?: string;
  onChange?: (isActive: boolean) => void;
}

/** The switch of the explore screens. It shows the parent's `isActive`; without that, only the user changes it. */
export function Switch({ isActive, title, onChange }: SwitchProps) {
  return (
    <ToggleSwitch
      isActive={isActive}
      follow={isActive === undefined ? 'changed' : 'differs'}
      label={title}
      onChange={onChange}
    >
      <Text.Small>{title}</Text.Small>
    </ToggleSwitch>
  );
}
