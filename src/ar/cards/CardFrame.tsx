import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { distanceText } from './texts';

interface CardFrameProps {
  /** Lies over the top edge of the box. */
  badge: ReactNode;
  badgeHeight: number;
  /** Lies in the box's top left corner. */
  corner?: ReactNode;
  title: string;
  distance: number;
  /** From right to left. */
  cells?: { text: string; color?: string }[];
}

/** A white box with a pointer under it. The browser captures only boxes, pictures and single lines of text. */
export function CardFrame({ badge, badgeHeight, corner, title, distance, cells }: CardFrameProps) {
  return (
    <View style={[styles.card, { paddingTop: badgeHeight / 2 }]}>
      <View style={[styles.box, { paddingTop: badgeHeight / 2 + 2 }]}>
        <View style={styles.corner}>{corner}</View>
        <Text.Normal fontWeight="bold" numberOfLines={1} style={styles.title}>
          {title}
        </Text.Normal>
        <Text.ExtraSmall numberOfLines={1}>{distanceText(distance)}</Text.ExtraSmall>
        {cells && (
          <View style={styles.cells}>
            {cells.map(({ text, color }, index) => (
              <Text.Small key={index} color={color} numberOfLines={1} style={styles.cell}>
                {text}
              </Text.Small>
            ))}
          </View>
        )}
      </View>
      <View style={styles.pointer} />
      <View style={styles.badge}>{badge}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  box: {
    minWidth: 140,
    maxWidth: 200,
    borderRadius: 4,
    // Separates a card from another one behind it.
    borderWidth: 0.5,
    borderColor: colors.lightGray,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  corner: { position: 'absolute', top: 0, left: 4 },
  badge: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  title: { minHeight: 22, marginVertical: 0, marginHorizontal: 8 },
  cells: { flexDirection: 'row-reverse', marginTop: 2, borderTopWidth: 1, borderTopColor: '#EFF2FA' },
  cell: { flexGrow: 1, minWidth: 60, marginVertical: 4 },
  pointer: {
    // Covers the border of the box.
    marginTop: -1.5,
    borderTopWidth: 10,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderColor: colors.transparent,
    borderTopColor: colors.white,
  },
});
