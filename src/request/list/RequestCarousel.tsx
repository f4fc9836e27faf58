/*
 * Lays the request cards out in a carousel that runs from right to left and marks the current one
 * among the dots below. The carousel reports where it came to rest, and that place is handed back
 * to it as its index.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { idOf } from '../../core/ids';
import { Carousel } from '../../kit/lists/Carousel';
import { useScreen } from '../../kit/theme/screen';
import { cardWidthOn } from '../card/looks';
import type { BuyerRequestRecord } from '../types';
import { RequestCardComponent } from './RequestCardComponent';

interface RequestCarouselProps {
  /**
   * Must not be empty, or the active place would become -1. MyRequestsComponent renders the
   * carousel only when there is a request.
   */
  requests: BuyerRequestRecord[];
  /**
   * Hides the dots, while their row keeps its minimum height of 24 so that the cards do not shift.
   */
  isLoading: boolean;
  onNearEnd: () => void;
}

/** The cards side by side, and under them a dot for each. */
export function RequestCarousel({ requests, isLoading, onNearEnd }: RequestCarouselProps) {
  const { width } = useScreen();
  // May point past the end after a delete: with place 2 of three cards and one deleted, the line
  // below gives place 1.
  const [snapped, setSnapped] = useState(0);
  // The list is shorter after a delete.
  const activeSlide = Math.min(snapped, requests.length - 1);
  return (
    <View style={styles.middle}>
      <Carousel
        label="درخواست ها"
        items={requests}
        keyOf={idOf}
        renderItem={(item) => <RequestCardComponent item={item} />}
        width={width}
        itemWidth={cardWidthOn(width)}
        inactiveScale={0.9}
        isRightToLeft
        index={activeSlide}
        onSnap={setSnapped}
        nearEnd={1}
        onNearEnd={onNearEnd}
        style={styles.cards}
      />
      <View style={styles.dots}>
        {!isLoading &&
          requests.map((_, place) => <View key={place} style={[styles.dot, place === activeSlide && styles.active]} />)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  cards: { flex: 1, maxHeight: 520 },
  dots: {
    minHeight: 24,
    marginHorizontal: 20,
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  dot: { width: 5, height: 5, borderRadius: 4, backgroundColor: '#EFF2FA' },
  active: { width: 7, height: 7, backgroundColor: '#999FAB' },
});
