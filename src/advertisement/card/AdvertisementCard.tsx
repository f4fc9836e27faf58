/*
 * Draws a home as a card of fixed layers: a touchable with photo and footer, then an optional
 * status badge, then the heart. The badge and the heart are siblings of the touchable and come
 * after it, so they lie on top, and a press on the heart doesn't open the home's page. `look`
 * passes through to the photo, the footer and the heart, which is how one card serves different
 * lists.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCall } from '../../core/http/useCall';
import { Touchable } from '../../kit/buttons/Touchable';
import { getContainerStyle } from '../../kit/cards/cardSize';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { shadow } from '../../kit/theme/shadow';
import { advertisementShowRequest } from '../requests';
import type { AdvertisementItem } from '../types';
import { CardFooter } from './CardFooter';
import { CardPhoto } from './CardPhoto';
import { LikeButton } from './LikeButton';
import type { CardLook } from './looks';
import { StatusBadge } from './StatusBadge';

export interface CardProps {
  advertisement: AdvertisementItem;
  /** As wide as a list, not as a carousel. */
  isFullWidth?: boolean;
  /** Says whether the home is published. */
  hasStatusBadge?: boolean;
  /**
   * Comes last in the card's style list, so it overrides both the basic look and the computed
   * size.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A home in a list: its picture first, then what it costs. It opens the home's page. */
export function AdvertisementCard({
  advertisement: home,
  isFullWidth,
  hasStatusBadge,
  containerStyle,
  look,
}: CardProps & { look: CardLook }) {
  // The footer gets this same width, from which it works out a font size that lets the price fit.
  const size = getContainerStyle(useScreen().width, isFullWidth);
  // While the home is being fetched the touchable is disabled, so a second tap doesn't send the
  // request again.
  const { isRunning, send } = useCall();
  return (
    <View style={[styles.card, size, containerStyle]}>
      <Touchable
        activeOpacity={0.9}
        disabled={isRunning}
        onPress={() => send(advertisementShowRequest(home.id))}
        style={styles.content}
      >
        <CardPhoto home={home} look={look} isFullWidth={isFullWidth} />
        <CardFooter home={home} look={look} width={size.width} />
      </Touchable>
      {hasStatusBadge && home.status !== null && <StatusBadge status={home.status} isLow={home.is_special} />}
      <LikeButton id={home.id} isLiked={home.is_liked} heart={look.heart} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: 3, backgroundColor: colors.white, ...shadow('0 1px 4px #00000026') },
  content: { flex: 1 },
});
