/*
 * Lays out one row from right to left: a coloured badge for the kind of offer, the kind of estate,
 * a separator, the uses and a date. The titles in the record serve as keys, which dictionaries
 * turn into the words shown. The uses take the width that is left and are cut to one line; once
 * less than their minimum remains, the row wraps.
 */
import { StyleSheet, View } from 'react-native';
import { withRoomForText } from '../../../kit/text/fontScale';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { AdvertisementTypeCatalogue } from '../../../reference/estates/advertisementTypes';
import { ApplicationCatalogue } from '../../../reference/estates/applications';
import { EstateTypeCatalogue } from '../../../reference/estates/estateTypes';
import { toJalali } from '../../../rules/dates';
import { readFromObjectDictionary } from '../../../rules/dictionary';
import { displayDate } from '../../details/displayDate';
import { typeColor } from '../../details/terms';
import type { HeaderProps } from './AdvertisementHeader';

/** The width of a home's first use. Where there is less, the date takes a second line. */
const ONE_USE = 38;

/** What kind of home it is, what it may be used for, and since when it is offered. */
export function TopDetailsBoxComponent({ advertisement, isOwner }: HeaderProps) {
  // This stays the raw title, because both the colour and the dictionary are looked up by it.
  const type = advertisement.advertisement_type.title;
  // Without a list of applications there are no uses, and the joined text is empty, though its
  // element keeps its minimum width.
  const uses = (advertisement.estate.applications ?? []).map(({ title }) =>
    readFromObjectDictionary(title, ApplicationCatalogue),
  );
  return (
    <View style={styles.row}>
      <PersianTextMediumComponent style={[styles.type, { backgroundColor: typeColor(type) }]}>
        {readFromObjectDictionary(type, AdvertisementTypeCatalogue)}
      </PersianTextMediumComponent>
      <PersianTextMediumComponent style={styles.text}>
        {readFromObjectDictionary(advertisement.estate.estate_type.title, EstateTypeCatalogue)}
      </PersianTextMediumComponent>
      <PersianTextRegularComponent style={styles.separator}>|</PersianTextRegularComponent>
      <PersianTextRegularComponent
        numberOfLines={1}
        style={[styles.text, styles.uses, { minWidth: withRoomForText(ONE_USE) }]}
      >
        {uses.join(isOwner ? ', ' : '، ')}
      </PersianTextRegularComponent>
      <PersianTextRegularComponent style={[styles.text, styles.date]}>
        {toJalali(displayDate(advertisement))}
      </PersianTextRegularComponent>
    </View>
  );
}

/**
 * `flex: 1` lets the uses shrink, so it is their `minWidth` that makes the row wrap. The automatic
 * right margin pushes the date to the left edge, on a second line too, for which `minHeight`
 * leaves room. `overflow` is hidden because iOS doesn't round a text's background without it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 34,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 8,
  },
  type: {
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: colors.white,
  },
  text: { fontSize: 12, color: colors.dark },
  separator: { fontSize: 12, color: colors.lightGray },
  uses: { flex: 1, textAlign: 'right' },
  date: { marginRight: 'auto' },
});
