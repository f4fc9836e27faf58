/*
 * Lays out the card of a home for its picture: a label in the color of the advertisement type, the
 * price as the title, the distance and, if known, the area and bedrooms. The capture handlers go
 * on to `CardCapture` unchanged.
 */
import { StyleSheet, View } from 'react-native';
import type { AdvertisementItem } from '../../advertisement/types';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { colorOfType } from '../surroundings';
import { type CaptureHandlers, CardCapture } from './CardCapture';
import { CardFrame } from './CardFrame';
import { estateTypeText, factTexts, priceText } from './texts';

/**
 * Used for the label's style and for the frame's `badgeHeight`, which must agree. Half of it, 12,
 * rounds the ends fully.
 */
const LABEL_HEIGHT = 24;

export function ArAdvertisementCardComponent({
  item: home,
  distance,
  ...handlers
}: CaptureHandlers & { item: AdvertisementItem; distance: number }) {
  const facts = factTexts(home);
  // A home without facts gets no cells at all, instead of two empty ones.
  const cells = facts && [
    { text: facts.area, color: colors.green },
    { text: facts.bedrooms, color: colors.orange },
  ];
  const label = (
    <View style={[styles.label, { backgroundColor: colorOfType(home.advertisement_type) }]}>
      <Text.Small color={colors.white} numberOfLines={1}>
        {estateTypeText(home)}
      </Text.Small>
    </View>
  );
  return (
    <CardCapture {...handlers}>
      <CardFrame
        badge={label}
        badgeHeight={LABEL_HEIGHT}
        title={priceText(home)}
        distance={distance}
        cells={cells ?? undefined}
      />
    </CardCapture>
  );
}

const styles = StyleSheet.create({
  label: { height: LABEL_HEIGHT, borderRadius: LABEL_HEIGHT / 2, paddingHorizontal: 12, justifyContent: 'center' },
});
