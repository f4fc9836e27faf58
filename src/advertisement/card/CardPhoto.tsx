/*
 * Stacks the layers of a card's upper part: picture, shade, title, tags, number and the mark of a
 * special home. The order matters, because later layers cover earlier ones: the shade has to
 * follow the picture and precede the white texts.
 */
import { Image, Platform, StyleSheet, View } from 'react-native';
import { CardPictureComponent } from '../../kit/cards/CardPictureComponent';
import { images } from '../../kit/pictures/images';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import type { AdvertisementItem } from '../types';
import { AdNumComponent } from './AdNumComponent';
import type { CardLook } from './looks';
import { tagsOf, titleOf } from './texts';

interface CardPhotoProps {
  home: AdvertisementItem;
  look: CardLook;
  isFullWidth?: boolean;
}

/** The picture of a home, and on it what kind of home it is. */
export function CardPhoto({ home, look, isFullWidth }: CardPhotoProps) {
  // The picture may be missing or have no path. Title and pill test the same `path` and change
  // together: white on a dark pill over a picture, dark on a bright pill without one. Changing
  // only one of the two would cost the contrast.
  const { main_picture } = home.estate;
  // An empty text draws no pill at all, not an empty one.
  const tags = tagsOf(home);
  return (
    <View style={styles.photo}>
      <View style={styles.picture}>
        <CardPictureComponent mainPicture={main_picture} isFullWidth={isFullWidth} />
      </View>
      <View style={styles.shade} />
      <View style={[styles.pill, styles.title, !main_picture?.path && styles.bright]}>
        <Text.Small
          fontWeight="bold"
          numberOfLines={1}
          color={main_picture?.path ? colors.white : colors.dark}
          style={styles.text}
        >
          {titleOf(home, look)}
        </Text.Small>
      </View>
      {!!tags && (
        <View style={[styles.pill, styles.tags]}>
          <Text.ExtraSmall color={colors.white} textAlign="right" style={styles.text}>
            {tags}
          </Text.ExtraSmall>
        </View>
      )}
      <AdNumComponent advertisementId={home.id} />
      {home.is_special && <Image source={images.icons.advertisement.special} style={styles.special} />}
    </View>
  );
}

// A style, because a gradient component measures itself and renders twice.
const fade = 'linear-gradient(#00000000, #00000080)';

/**
 * Only `picture` clips its content. `photo` must not, since the special mark starts 5 above its
 * top edge. The right side is shared by three texts: the title hangs from the top, the number sits
 * 10 above the bottom, and the tags start at 40 to stay clear of it. With a line of 20 and a
 * padding of 1 on both sides, the tags' pill reaches from 40 to 62.
 */
const styles = StyleSheet.create({
  photo: { flex: 1 },
  picture: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: colors.lightGray,
  },
  // Keeps the white number readable on any picture.
  shade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 60,
    ...Platform.select<object>({ web: { backgroundImage: fade }, default: { experimental_backgroundImage: fade } }),
  },
  pill: { position: 'absolute', right: 10, borderRadius: 12, paddingHorizontal: 10, backgroundColor: '#00000080' },
  title: { top: 10, maxWidth: '75%', paddingVertical: 3 },
  bright: { backgroundColor: '#FFFFFFCC' },
  tags: { bottom: 40, paddingVertical: 1 },
  text: { margin: 0, lineHeight: 20 },
  special: { position: 'absolute', top: -5, left: 15, width: 30, height: 38 },
});
