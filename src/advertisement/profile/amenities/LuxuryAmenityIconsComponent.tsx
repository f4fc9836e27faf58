/*
 * Shows amenities as circled icons with captions, four to a row and filled from the right. Which
 * icons appear is decided by `luxuryTilesOf`; the code here only lays them out.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import { type Featured, luxuryTilesOf } from '../../details/amenities';

export function LuxuryAmenityIconsComponent({ record }: { record: Featured }) {
  const { width } = useScreen();
  // The icon serves as the React key below, so two tiles of one record must not share an icon.
  const tiles = luxuryTilesOf(record);
  // Returning early also avoids an empty grid, whose vertical margins would leave a gap above
  // whatever follows.
  if (!tiles.length) return null;
  // A tile takes a quarter of the width that is left after 75 points for the space around the
  // grid. On a screen 375 wide that is (375 - 75) / 4 = 75, so four tiles fill 300 and a fifth
  // wraps.
  return (
    <View style={styles.grid}>
      {tiles.map(({ icon, caption }) => (
        <View key={icon} style={[styles.tile, { width: (width - 75) / 4 }]}>
          <View style={styles.circle}>
            <IconComponent name={icon} size={20} color={colors.dark} />
          </View>
          <PersianTextRegularComponent style={styles.caption}>{caption}</PersianTextRegularComponent>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row-reverse', flexWrap: 'wrap', rowGap: 12, marginVertical: 6 },
  tile: { alignItems: 'center', gap: 4 },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 24,
  },
  caption: { fontSize: 11, textAlign: 'center', color: colors.dark },
});
