/*
 * Narrows the titled text field to multiline text. An edit's value may be typed as a number, so
 * `String` converts it before callers get it.
 */
import { TextInputFieldComponent, type TextInputFieldComponentProps } from './TextInputFieldComponent';

type TitledTextAreaProps = Omit<TextInputFieldComponentProps, 'onChange' | 'multiline'> & {
  onChange?: (text: string) => void;
};

/** A titled field for a few sentences. */
export const TitledTextAreaComponent = ({ onChange, ...field }: TitledTextAreaProps) => (
  <TextInputFieldComponent {...field} multiline returnKeyType="default" onChange={(text) => onChange?.(String(text))} />
);
