/*
 * Draws one region of the search results as a pin and a single line of text. It keeps no state and
 * dispatches nothing; a press goes straight to the caller.
 */
import { Image, StyleSheet } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { ImageCatalogue } from '../../kit/pictures/images';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import type { Region } from '../../reference/places/region';
import { nameWithParent } from '../../rules/regionNames';

export function RegionRow({ region, onPress }: { region: Region; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Image aria-hidden source={ImageCatalogue.fillPin} resizeMode="contain" style={styles.pin} />
      <PersianTextRegularComponent numberOfLines={1} style={styles.name}>
        {nameWithParent(region)}
      </PersianTextRegularComponent>
    </Touchable>
  );
}

/**
 * The row height of 48 is also the `itemHeight` that SearchCityAndRegionFirstStep gives its list,
 * so change both together. The bottom border lies inside these 48.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    marginHorizontal: 20,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#EEF1F6',
  },
  pin: { width: 16, height: 20 },
  name: { flex: 1, fontSize: 13, textAlign: 'right', writingDirection: 'rtl', color: colors.dark },
});
