/*
 * Shows packages as a swipeable row of cards with a dot for each below. Cards and dots come from
 * the same filtered list, so their positions agree. The parent owns the position: a snap reports
 * it through `onSlide`, and the new `slide` moves the highlighted dot.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../core/store/store';
import { Carousel } from '../../kit/lists/Carousel';
import { ScrollView } from '../../kit/lists/ScrollView';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import type { Package, Subject } from '../types';
import { PackageCard } from './PackageCard';
import { currentTier, shelves } from './shelves';

interface CarouselComponentProps {
  subject: Subject;
  packages: Package[];
  /**
   * Zero-based position among the filtered offers, not in `packages`.
   */
  slide: number;
  onSlide: (slide: number) => void;
}

/** A card for each package on offer, with the edges of its neighbours visible. */
export function CarouselComponent({ subject, packages, slide, onSlide }: CarouselComponentProps) {
  const { width } = useScreen();
  const current = useAppSelector(currentTier);
  // `card` turns a package and the current tier into the content of its card. With `hasPeriods`, a
  // tier whose packages have discounts of 0, 10 and 20 yields one card; without it, every package
  // gets one.
  const { card, hasPeriods } = shelves[subject];
  // The longer periods of a tier are chosen on its invoice.
  const offers = packages.filter((offer) => !hasPeriods || offer.long_term_discount_percent === 0);
  return (
    <ScrollView contentContainerStyle={styles.shelf}>
      <Carousel
        label="بسته ها"
        items={offers}
        keyOf={({ id }) => id}
        width={width}
        itemWidth={width - 100}
        inactiveScale={0.9}
        isRightToLeft
        initialIndex={slide}
        onSnap={onSlide}
        renderItem={(offer) => <PackageCard packageItem={offer} content={card(offer, current)} />}
      />
      <View style={styles.dots}>
        {offers.map(({ id }, position) => (
          <View key={id} style={[styles.dot, position !== slide && styles.otherDot]} />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The dots run in `row-reverse` to follow the right-to-left carousel.
 */
const styles = StyleSheet.create({
  shelf: { flexGrow: 1, justifyContent: 'center', paddingVertical: 12 },
  dots: { marginTop: 12, flexDirection: 'row-reverse', justifyContent: 'center', gap: 10 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.black, opacity: 0.5 },
  otherDot: { opacity: 0.2, transform: [{ scale: 0.9 }] },
});
