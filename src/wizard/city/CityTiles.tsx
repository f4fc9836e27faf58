/*
 * Lays out the given cities as picture tiles in a scrolling grid, with one line of text below. It
 * holds no state: the tile size follows from the screen width on each render, and a press hands
 * the whole city to the caller, which decides what opens next.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { ScrollView } from '../../kit/lists/ScrollView';
import { cityPictures } from '../../kit/pictures/images';
import { PersianTextBoldComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import type { MajorCity } from '../../reference/places/majorCities';

interface CityTilesProps {
  cities: readonly MajorCity[];
  /** Shown under the tiles. */
  footer: string;
  onChoose: (city: MajorCity) => void;
}

/**
 * Used both in the width sum and as the grid's gap, so the two cannot drift apart.
 */
const GAP = 12;

/** Cities as pictures, two to a row. */
export function CityTiles({ cities, footer, onChoose }: CityTilesProps) {
  // Takes 40 and one gap off the screen, then halves the rest. A width of 375 gives (375 - 40 -
  // 12) / 2 = 161.5, floored to 161, and a height of 103.04. Rounding up would make two tiles and
  // the gap 336 wide, more than the 335 that remain, and could push the second tile to a new row.
  const width = Math.floor((useScreen().width - 40 - GAP) / 2);
  return (
    <ScrollView>
      <View style={styles.grid}>
        {cities.map((city) => (
          <Touchable
            key={city.id}
            onPress={() => onChoose(city)}
            style={[styles.tile, { width, height: width * 0.64 }]}
          >
            <Image aria-hidden source={cityPictures[city.image]} resizeMode="stretch" style={styles.picture} />
            <View style={[styles.picture, { backgroundColor: colors.transparentBlack }]} />
            <PersianTextBoldComponent style={styles.name}>{city.dictionary.fa}</PersianTextBoldComponent>
          </Touchable>
        ))}
      </View>
      <PersianTextRegularComponent style={styles.footer}>{footer}</PersianTextRegularComponent>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row-reverse', flexWrap: 'wrap', justifyContent: 'center', gap: GAP, paddingTop: 4 },
  tile: { alignItems: 'center', justifyContent: 'center', borderRadius: 8, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  name: { fontSize: 16, color: colors.white },
  footer: { paddingVertical: 20, fontSize: 13, textAlign: 'center', color: colors.dark },
});
