/*
 * Shows one home as a picture filling a rounded card, with its texts on a translucent veil above.
 * The picture's path goes through useServerPicture, which hands back a state and the props for
 * Image, while the title is put together from the catalogues and the region. A press dispatches
 * advertisementShowRequest with the home's id, so the card itself holds no state and does no
 * navigation.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ImageCatalogue } from '../../kit/pictures/images';
import { useServerPicture } from '../../kit/pictures/useServerPicture';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { AdvertisementTypeCatalogue } from '../../reference/estates/advertisementTypes';
import { EstateTypeCatalogue } from '../../reference/estates/estateTypes';
import { toJalali } from '../../rules/dates';
import { readFromObjectDictionary } from '../../rules/dictionary';
import { advertisementShowRequest } from '../requests';
import type { AdvertisementItem } from '../types';

/**
 * Looks up both type names by their title and joins them with a space. The region follows after a
 * comma.
 */
function titleOf({ advertisement_type, estate }: AdvertisementItem) {
  const type = readFromObjectDictionary(advertisement_type.title, AdvertisementTypeCatalogue);
  const kind = `${type} ${readFromObjectDictionary(estate.estate_type.title, EstateTypeCatalogue)}`;
  // A home without a region ends after the estate type, so no comma is left hanging.
  return estate.region ? `${kind}, ${estate.region.name}` : kind;
}

/** A home in the carousel of an agent's or an agency's profile. It fills the place that it is given. */
export function SmallAdvertisementCard({ advertisement }: { advertisement: AdvertisementItem }) {
  const dispatch = useAppDispatch();
  // The hook is called on every render, also for a home without a main picture, which passes
  // undefined as the path.
  const { state, image } = useServerPicture(advertisement.estate.main_picture?.path);
  // Only the state 'failed' brings in the drawing for a missing picture. In other states the
  // hook's own image props are spread into Image.
  const picture = state === 'failed' ? { source: ImageCatalogue.advertisementNoImage.fa } : image;
  return (
    <Touchable
      activeOpacity={0.8}
      style={styles.card}
      onPress={() => dispatch(advertisementShowRequest(advertisement.id))}
    >
      <Image {...picture} resizeMode="cover" style={styles.picture} />
      <View style={styles.veil}>
        <View style={styles.row}>
          <PersianTextMediumComponent numberOfLines={1} style={[styles.text, styles.title]}>
            {titleOf(advertisement)}
          </PersianTextMediumComponent>
          {!!advertisement.published_at && (
            <PersianTextMediumComponent style={styles.text}>
              {toJalali(advertisement.published_at)}
            </PersianTextMediumComponent>
          )}
        </View>
        <View style={styles.row}>
          <PersianTextMediumComponent style={styles.text}>
            {`کد آگهی :\u200c ${advertisement.id}`}
          </PersianTextMediumComponent>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The picture is positioned absolutely, so it takes no room and the veil, rendered after it, lies
 * on top with the full height. Hiding the overflow is what clips the picture to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', borderRadius: 8, backgroundColor: colors.lightGray },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  veil: { flex: 1, padding: 8, justifyContent: 'space-between', backgroundColor: '#0000001A' },
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between', gap: 6 },
  // A dark background keeps the white texts readable on any picture.
  text: {
    paddingHorizontal: 8,
    borderRadius: 11,
    fontSize: 11,
    lineHeight: 22,
    writingDirection: 'rtl',
    color: colors.white,
    backgroundColor: '#00000080',
  },
  title: { flexShrink: 1 },
});
