/*
 * Draws the pictures of a home as a right-to-left carousel with a row of dots over it. The
 * carousel reports the slide on which it snaps, and that index, kept in state here, decides which
 * dot is the bright one. Pressing a picture dispatches a navigation to the gallery. For an owner
 * the dots are larger and a status label is added.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { idOf } from '../../../core/ids';
import { createNavigate } from '../../../core/navigation/actions';
import { useAppDispatch } from '../../../core/store/store';
import { Carousel } from '../../../kit/lists/Carousel';
import { colors } from '../../../kit/theme/colors';
import { useScreen } from '../../../kit/theme/screen';
import type { FileRecord } from '../../types';
import type { HeaderProps } from './AdvertisementHeader';
import { CarouselImageComponent } from './CarouselImageComponent';
import { PICTURE_RATIO } from './pictureRatio';
import { StatusLabel } from './StatusLabel';

type Slide = Partial<FileRecord>;
/**
 * One empty record gives one slide without a path, so a home without pictures still gets a
 * placeholder and a dot.
 */
const noPictures: Slide[] = [{}];

/** One picture of the home after another; each leads to the gallery. */
export function CarouselComponent({ advertisement, isOwner }: HeaderProps) {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  // The status label starts at `top + 45`, just where the navigation bar ends: that bar begins at
  // `top + 5` and is 40 high.
  const { top } = useSafeAreaInsets();
  const [activeSlide, setActiveSlide] = useState(0);
  const { files } = advertisement.estate;
  // A missing list and an empty one both fall back, since `files?.length` is then undefined or 0.
  const slides: Slide[] = files?.length ? files : noPictures;
  return (
    <View>
      <Carousel
        items={slides}
        keyOf={idOf}
        width={width}
        isRightToLeft
        label="تصاویر ملک"
        onSnap={setActiveSlide}
        style={{ height: width * PICTURE_RATIO }}
        renderItem={(image) => (
          <CarouselImageComponent
            image={image}
            onPress={() => dispatch(createNavigate('AdvertisementProfileImageGallery'))}
          />
        )}
      />
      <View style={styles.dots} pointerEvents="none">
        {slides.map((_, slide) => (
          <View
            key={slide}
            style={[styles.dot, isOwner && styles.largeDot, slide === activeSlide ? styles.active : styles.inactive]}
          />
        ))}
      </View>
      {isOwner && (
        <View style={[styles.status, { top: top + 45 }]}>
          <StatusLabel status={advertisement.status} />
        </View>
      )}
    </View>
  );
}

/**
 * The header's card is pulled 43 up over the pictures, so dots at 54 from the bottom stay 11 above
 * it.
 */
const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    right: 30,
    bottom: 54,
    left: 30,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 6,
  },
  dot: { width: 6, height: 6, borderRadius: 4 },
  largeDot: { width: 8, height: 8 },
  active: { backgroundColor: colors.white },
  inactive: { backgroundColor: '#00000080', transform: [{ scale: 0.9 }] },
  status: { position: 'absolute', left: 0 },
});
