import { StyleSheet, View } from 'react-native';
import { idOf } from '../../core/ids';
import { withRoomForText } from '../text/fontScale';
import { useScreen } from '../theme/screen';
import { Carousel } from './Carousel';
import type { CarouselProps } from './Carousel.types';

type CardCarouselProps<T> = Pick<CarouselProps<T>, 'items' | 'renderItem' | 'label' | 'onNearEnd'> & {
  /** What the cards need on a narrow screen. */
  minHeight?: number;
};

/** Small cards side by side across a `SectionCard`, from the right. Each is stretched over its place. */
export function CardCarousel<T extends { id: number }>({ minHeight = 0, ...carousel }: CardCarouselProps<T>) {
  const { width } = useScreen();
  const itemWidth = width - 100;
  if (!carousel.items.length) return null;
  return (
    <View style={styles.row}>
      <Carousel
        {...carousel}
        keyOf={idOf}
        width={width - 30}
        itemWidth={itemWidth}
        inactiveScale={0.92}
        nearEnd={1}
        isRightToLeft
        style={{ height: Math.max(withRoomForText(minHeight), Math.round((itemWidth * 136) / 305)) }}
      />
    </View>
  );
}

// The carousel is wider than the room between the section's paddings, and reaches over both.
const styles = StyleSheet.create({ row: { marginVertical: 8, alignItems: 'center' } });
