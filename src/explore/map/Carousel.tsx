/*
 * Shows the found homes and banners as cards to swipe through, in step with the selected one. The
 * store holds the selection: it decides the index of the card in front, and a swipe dispatches the
 * row at the new index as the next selection.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ExploreAdvertisementCard } from '../../advertisement/card/ExploreAdvertisementCard';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { BannerCardComponent } from '../../kit/cards/BannerCardComponent';
import { getContainerStyle } from '../../kit/cards/cardSize';
import { Carousel as CardCarousel } from '../../kit/lists/Carousel';
import { useScreen } from '../../kit/theme/screen';
import { createSetSelectedAdvertisementAction, type ExploreRow, isBanner } from '../actions';
import { buildCarouselList, noCards } from './cards';

/**
 * A banner gets null instead of its id, which may equal that of a home.
 */
const keyOf = (row: ExploreRow) => (isBanner(row) ? null : row.id);
const drawCard = (row: ExploreRow) =>
  isBanner(row) ? <BannerCardComponent banner={row} /> : <ExploreAdvertisementCard advertisement={row} />;

/** The cards of the homes on the map, beginning with the one whose marker was pressed. A swipe chooses the next. */
export function Carousel() {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  const selected = useAppSelector(({ r }) => r.advertisement.meta.active_advertisement);
  const found = useAppSelector(({ r }) => r.advertisement.api.filter.data.data);
  const [held, setHeld] = useState(noCards);
  const cards = buildCarouselList(selected, found, held);
  // Set while rendering, so React renders again at once with the new list. This ends only because
  // buildCarouselList gives back the held object itself when nothing has changed; a fresh copy
  // each time would loop.
  if (cards !== held) setHeld(cards);

  if (cards.index < 0) return null;
  return (
    <CardCarousel
      items={cards.rows}
      keyOf={keyOf}
      renderItem={drawCard}
      width={width}
      itemWidth={getContainerStyle(width).width}
      index={cards.index}
      inactiveScale={0.95}
      isRightToLeft
      onSnap={(index) => dispatch(createSetSelectedAdvertisementAction(cards.rows[index]))}
      label="آگهی ها"
      style={[styles.cards, { height: 0.6869565217391305 * width }]}
    />
  );
}

const styles = StyleSheet.create({ cards: { position: 'absolute', left: 0, bottom: 2.5 } });
