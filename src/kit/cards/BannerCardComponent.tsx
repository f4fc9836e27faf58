/*
 * Shows the first picture of a banner as a link and opens the banner's address when pressed. The
 * card and the picture inside it take their size from the same `getContainerStyle`, so
 * `isFullWidth` has to reach both.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Banner } from '../../advertisement/types';
import { webAddress } from '../../platform/sharing/addresses';
import { openLink } from '../../platform/sharing/links';
import { Touchable } from '../buttons/Touchable';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { shadow } from '../theme/shadow';
import { CardPictureComponent } from './CardPictureComponent';
import { getContainerStyle } from './cardSize';

interface BannerCardProps {
  banner: Banner;
  isFullWidth?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A banner's picture, which opens its page outside the app. */
export function BannerCardComponent({ banner, isFullWidth, containerStyle }: BannerCardProps) {
  // Has to stay above the early return, because React needs the same hooks in each render.
  const { width } = useScreen();
  // Further files are ignored. With no file there is no card at all, not a placeholder.
  const picture = banner.files?.[0];
  if (!picture) return null;
  // A link that `webAddress` turns down leaves the picture on show but disables the press. The
  // gradient is rendered first, so it lies beneath the picture.
  return (
    <Touchable
      role="link"
      aria-label="تبلیغ"
      activeOpacity={0.9}
      disabled={!webAddress(banner.link)}
      onPress={() => openLink(banner.link)}
      style={[styles.card, getContainerStyle(width, isFullWidth), containerStyle]}
    >
      <LinearGradient colors={[colors.transparentBlack, colors.black]} style={styles.gradient} />
      <CardPictureComponent mainPicture={picture} isFullWidth={isFullWidth} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderRadius: 3,
    backgroundColor: colors.white,
    ...shadow('0 1px 4px #00000026'),
  },
  gradient: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 3 },
});
