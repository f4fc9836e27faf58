/*
 * Shows the selected home as a card in a carousel that grows while the user swipes. Each render
 * derives the list from the selection, the found rows and the list held so far. A swipe only
 * reports its row through `onSelect`; the parent has to pass it back as `selected` before the
 * index moves and another card is added.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AdvertisementItem } from '../../../advertisement/types';
import { BannerCardComponent } from '../../../kit/cards/BannerCardComponent';
import { getContainerStyle } from '../../../kit/cards/cardSize';
import { Carousel } from '../../../kit/lists/Carousel';
import { useScreen } from '../../../kit/theme/screen';
import { type ExploreRow, isBanner, keyOfRow } from '../../actions';
import { buildCarouselList, type CardOrder, noCards } from './cards';

/** The room below the cards. */
const SPACE_BELOW = 24;

interface MapCardsProps {
  selected: ExploreRow | null;
  found: readonly ExploreRow[];
  order?: CardOrder;
  Card: ComponentType<{ advertisement: AdvertisementItem }>;
  onSelect: (row: ExploreRow) => void;
}

/** The cards of the homes on a map, beginning with the one whose marker was pressed. A swipe chooses the next. */
export function MapCards({ selected, found, order, Card, onSelect }: MapCardsProps) {
  const { width } = useScreen();
  const card = getContainerStyle(width);
  const [held, setHeld] = useState(noCards);
  const cards = buildCarouselList(selected, found, held, order);
  // Setting state while rendering makes React render again at once. This ends because
  // `buildCarouselList` returns the held record itself when nothing has changed; a fresh but equal
  // record would loop.
  if (cards !== held) setHeld(cards);

  // The index is -1 when nothing is selected.
  if (cards.index < 0) return null;
  return (
    <Carousel
      items={cards.rows}
      keyOf={keyOfRow}
      renderItem={(row) => (isBanner(row) ? <BannerCardComponent banner={row} /> : <Card advertisement={row} />)}
      width={width}
      itemWidth={card.width}
      index={cards.index}
      inactiveScale={0.95}
      isRightToLeft
      onSnap={(index) => onSelect(cards.rows[index])}
      label="آگهی ها"
      style={[styles.cards, { height: card.height + SPACE_BELOW }]}
    />
  );
}

const styles = StyleSheet.create({ cards: { position: 'absolute', left: 0, bottom: 2.5 } });
