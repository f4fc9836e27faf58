import { Text } from '../text/SizedText';
import { ToggleSwitch } from './ToggleSwitch';

interface SwitchProps {
  isActive?: boolean;
  title?: string;
  onChange?: (isActive: boolean) => void;
}

/** The explore switch: it shows what its parent holds. Without `isActive` it belongs to the user alone. */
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
