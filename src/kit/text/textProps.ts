import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { withCappedScale } from './fontScale';

/** How soon a browser reads out a text with such a role. */
const urgency: Partial<Record<NonNullable<TextProps['role']>, 'assertive' | 'polite'>> = {
  alert: 'assertive',
  status: 'polite',
};

/** Android reads out a text that comes or changes only if it is a live region, whatever its role or its `aria-live`. */
function liveRegion({ role, 'aria-live': live = role && urgency[role] }: TextProps): TextProps {
  return live ? { 'aria-live': undefined, accessibilityLiveRegion: live === 'off' ? 'none' : live } : {};
}

/** The props of every text of the kit, in this style. */
export const textProps = (props: TextProps, style: StyleProp<TextStyle>): TextProps => ({
  ...props,
  ...liveRegion(props),
  ...withCappedScale(style),
});
