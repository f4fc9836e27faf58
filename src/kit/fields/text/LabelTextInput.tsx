import { type ExploreFrameProps, exploreFrame } from '../frame';
import { TextField, type TextFieldProps } from './TextField';
import type { TypedValue } from './typedValue';

interface LabelTextInputProps extends TextFieldProps, ExploreFrameProps {
  isSwitchActive?: boolean;
  /** After every edit, with the value as it is stored: no separators, digits from 0 to 9. */
  onChangeText?: (value: TypedValue) => void;
}

/** The titled text field of the explore pages. Without a title it has no switch. */
export function LabelTextInput({
  title,
  titleStyle,
  isRequired,
  hasSwitch,
  switchTitle,
  isSwitchActive,
  onToggleSwitch,
  onChangeText,
  ...field
}: LabelTextInputProps) {
  const frame = exploreFrame({ title, titleStyle, isRequired, hasSwitch, switchTitle, onToggleSwitch });
  return <TextField {...field} frame={{ ...frame, isSwitchOn: isSwitchActive }} onEdit={onChangeText} />;
}
