/*
 * Wraps the rounded field for phone numbers: typed digits are turned into Latin ones before the
 * caller gets them, and the value that comes back is checked on each render.
 */
import type { TextBoxProps } from '../../kit/fields/text/TextBox';
import { toLatinDigits } from '../../rules/digits';
import { validatePhoneNumber } from '../forms/rules';
import { RoundedInputComponent } from './RoundedInputComponent';
import { LoginDictionary } from './texts';

interface PhoneInputProps extends Omit<TextBoxProps, 'value' | 'onChangeText'> {
  /** Null before the first change. */
  value: string | null;
  onChangeText: (text: string) => void;
}

/** The field for a mobile number on the sign-up and sign-in screens. */
export function PhoneInput({ value, onChangeText, ...rest }: PhoneInputProps) {
  // Null shows an empty field without an error. Any string is checked, so a field that was emptied
  // again counts as changed.
  return (
    <RoundedInputComponent
      iconName="mobile"
      placeholder={LoginDictionary.phone}
      keyboardType="numeric"
      autoComplete="tel-national"
      maxLength={255}
      {...rest}
      value={value ?? ''}
      error={value !== null && !validatePhoneNumber(value)}
      onChangeText={(text) => onChangeText(toLatinDigits(text))}
    />
  );
}
