import { StyleSheet, Text, View } from 'react-native';
import { MAP_FONT } from './style';
import { type Camera, metresPerPixel } from './viewport';

const LONGEST = 80;

/**
 * The map's scale: a line at the lower left with its length on the ground. The library's own scale is in English, and
 * in miles on phones that are set to American English.
 */
export function ScaleBar({ camera }: { camera: Camera }) {
  const most = LONGEST * metresPerPixel(camera);
  const unit = 10 ** Math.floor(Math.log10(most));
  const metres = unit * ([5, 3, 2].find((count) => count * unit <= most) ?? 1);
  return (
    <View testID="scale-bar" style={[styles.bar, { width: (LONGEST * metres) / most }]}>
      <Text allowFontScaling={false} style={styles.length}>
        {metres < 1000 ? `${metres} متر` : `${metres / 1000} کیلومتر`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 10,
    left: 10,
    alignItems: 'center',
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: '#6E7688',
    backgroundColor: '#ffffffb3',
    pointerEvents: 'none',
  },
  // As wide as the longest line. Otherwise the text would break when the line is short.
  length: { width: LONGEST, textAlign: 'center', fontFamily: MAP_FONT, fontSize: 10, color: '#6E7688' },
});
