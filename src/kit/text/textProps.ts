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

/** The props of every text of the kit, in this style. */
export const textProps = (props: TextProps, style: StyleProp<TextStyle>): TextProps => ({
  ...props,
  ...liveRegion(props),
  ...withCappedScale(style),
});
