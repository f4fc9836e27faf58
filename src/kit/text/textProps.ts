import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { withCappedScale } from './fontScale';

/** The `aria-live` value that these roles imply in a browser. */
const urgency: Partial<Record<NonNullable<TextProps['role']>, 'assertive' | 'polite'>> = {
  alert: 'assertive',
  status: 'polite',
};

/** Android ignores a text's role and `aria-live`: it reads out changes only with `accessibilityLiveRegion`. */
function liveRegion({ role, 'aria-live': live = role && urgency[role] }: TextProps): TextProps {
  return live ? { 'aria-live': undefined, accessibilityLiveRegion: live === 'off' ? 'none' : live } : {};
}

const persianLetter = /[\u0621-\u064A\u066E-\u06D3]/;
const beforeLatinLetter = /^(?=[^A-Za-z\u0621-\u064A\u066E-\u06D3\n]*[A-Za-z])/gm;

/**
 * Browsers and Android take the direction of a text from its first letter, and Android ignores `writingDirection`. So in
 * a Persian text, a line that begins with a Latin word gets a mark that counts as a letter from right to left.
 */
const fromTheRight = (text: string) => (persianLetter.test(text) ? text.replace(beforeLatinLetter, '\u200F') : text);

/** The props of every text of the kit, in this style. */
export const textProps = (props: TextProps, style: StyleProp<TextStyle>): TextProps => ({
  ...props,
  children: typeof props.children === 'string' ? fromTheRight(props.children) : props.children,
  ...liveRegion(props),
  ...withCappedScale(style),
});
