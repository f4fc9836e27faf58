/*
 * Shows the list of a deck as a carousel, with a counter and a retry link below it. The position
 * lives in the deck: a swipe reports the new index through setActiveSlide, and it comes back as
 * activeSlide. A new edition changes the carousel's key, which mounts it afresh. Without cards, a
 * failure notice or the placeholder takes its place.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { idOf } from '../../core/ids';
import { Touchable } from '../../kit/buttons/Touchable';
import { Carousel } from '../../kit/lists/Carousel';
import { TRY_AGAIN } from '../../kit/lists/ListNotice';
import { notFound } from '../../kit/pictures/drawings';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { InterfaceDictionary } from '../../reference/dictionary';
import { cardWidthOn } from '../card/looks';
import { NoticeCard } from './NoticeCard';
import type { Deck } from './useDeck';

/**
 * One shared object, because renderItem recognises the slide by identity. Its text id cannot clash
 * with the numeric ids of the items.
 */
const LOCKED = { id: 'locked' } as const;

interface CardDeckProps<Item> {
  deck: Deck<Item>;
  label: string;
  isLoading: boolean;
  renderCard: (item: Item) => ReactNode;
  /** Shown instead of an empty list. */
  placeholder: ReactNode;
  /** Shown after the last card if the package hides further ones. */
  lockedCard?: ReactNode;
}

/** Cards to swipe through one by one, with their counter. */
export function CardDeck<Item extends { id: number }>(props: CardDeckProps<Item>) {
  const { deck, isLoading, renderCard, placeholder, lockedCard } = props;
  const { list, activeSlide, retry } = deck;
  const { width } = useScreen();
  // Narrower than the screen, so the neighbours peek in: a width of 400 gives cards of 325.
  const itemWidth = cardWidthOn(width);
  const isLocked = !!lockedCard;
  // Depends on isLocked rather than on lockedCard, which may be a new element on each render; so
  // the array stays the same until the data or the lock changes. Three cards and a lock make four
  // slides.
  const slides = useMemo(() => (isLocked ? [...list.data, LOCKED] : list.data), [list.data, isLocked]);
  // Counts real cards only, so an empty list shows the placeholder even when a locked card is
  // given. With cards present, a failed call leaves them in view and only adds the retry link.
  const hasCards = list.data.length > 0;
  const failure = InterfaceDictionary.connection_error.fa;

  return (
    <View style={styles.deck}>
      <View style={[styles.cards, { maxHeight: width * 1.0733 }]}>
        {hasCards ? (
          <Carousel
            key={deck.edition}
            label={props.label}
            items={slides}
            keyOf={idOf}
            renderItem={(slide) => (slide === LOCKED ? lockedCard : renderCard(slide as Item))}
            width={width}
            itemWidth={itemWidth}
            inactiveScale={0.9}
            isRightToLeft
            index={activeSlide}
            onSnap={deck.setActiveSlide}
            style={styles.cards}
          />
        ) : (
          <View style={[styles.cards, { width: itemWidth }]}>
            {retry ? (
              <NoticeCard picture={notFound} text={failure} button={{ label: TRY_AGAIN, onPress: retry }} />
            ) : (
              placeholder
            )}
          </View>
        )}
      </View>
      <View style={styles.foot}>
        {hasCards && !isLoading && (
          <PersianTextRegularComponent
            style={styles.counter}
          >{`${activeSlide + 1}/${list.total}`}</PersianTextRegularComponent>
        )}
        {hasCards && retry && (
          <Touchable hitSlop={10} onPress={retry}>
            <PersianTextRegularComponent style={styles.retry}>{TRY_AGAIN}</PersianTextRegularComponent>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The foot has a fixed height, so the cards do not move when the counter disappears during
 * loading.
 */
const styles = StyleSheet.create({
  deck: { flex: 1, justifyContent: 'center' },
  cards: { flex: 1, alignSelf: 'center' },
  foot: { height: 24, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center', gap: 16 },
  counter: { fontSize: 13, color: colors.dark },
  retry: { fontSize: 13, color: colors.blue },
});
