/*
 * Draws one found place as a pressable row: a pin, then the given texts side by side, the first
 * dark and the others gray, each cut to one line.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { images } from '../../kit/pictures/images';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';

/** A place that was found. */
export const PlaceRow = ({ texts, onPress }: { texts: string[]; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Image source={images.general.pin} resizeMode="contain" style={styles.pin} />
    <View style={styles.texts}>
      {texts.map((text, place) => (
        <Text.Small key={place} numberOfLines={1} textAlign="right" color={place ? colors.gray : colors.dark}>
          {text}
        </Text.Small>
      ))}
    </View>
  </Touchable>
);

/**
 * In a left-to-right layout `row-reverse` puts the first child at the right: the pin in the row,
 * the first text in `texts`.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    paddingHorizontal: 20,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#EEF1F6',
  },
  pin: { width: 16, height: 20 },
  texts: { flex: 1, flexDirection: 'row-reverse' },
});
