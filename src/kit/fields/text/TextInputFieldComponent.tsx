import { type StackFrameProps, stackFrame } from '../frame';
import { TextField, type TextFieldProps } from './TextField';
import type { TypedValue } from './typedValue';

export interface TextInputFieldComponentProps extends TextFieldProps, Omit<StackFrameProps, 'titleStyle'> {
  switchValue?: boolean;
  /** After every edit, with the value as it is stored: no separators, digits from 0 to 9. */
  onChange?: (value: TypedValue) => void;
}

/** The titled text field of the stack's pages. */
export function TextInputFieldComponent({
  titleText,
  isRequired,
  hasSwitch,
  switchText,
  switchValue,
  onSwitchToggle,
  onChange,
  ...field
}: TextInputFieldComponentProps) {
  const frame = stackFrame({ titleText, isRequired, hasSwitch, switchText, onSwitchToggle });
  return <TextField {...field} frame={{ ...frame, isSwitchOn: switchValue }} onEdit={onChange} />;
}
