import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import {
  filterDisliked,
  filterDislikedActive,
  filterLiked,
  filterLikedActive,
  thumbsDownGray,
  thumbsDownWhite,
} from '../../kit/pictures/drawings';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { ACCENT } from '../card/looks';

const looks = {
  dislike: {
    label: 'نمی پسندم',
    color: '#8895A6',
    filterLabel: 'فقط نپسندیده ها',
    filter: [filterDisliked, filterDislikedActive],
  },
  like: { label: 'می پسندم', color: ACCENT, filterLabel: 'فقط پسندیده ها', filter: [filterLiked, filterLikedActive] },
};
type Side = keyof typeof looks;

interface MarkButtonsProps<Status> {
  /** The id of the card in view. */
  card: number | undefined;
  /** What the server calls the two marks. */
  statuses: Record<Side, Status>;
  /** Holds the mark of the card in view, if there is a card. */
  pivot: { status: Status | null } | undefined;
  /** The mark by which the list is filtered. */
  filter: Status | null;
  isLoading: boolean;
  /** Saves a mark of the card in view. Like `onFilter`, it gets null when the active button is pressed again. */
  onMark: (status: Status | null) => Promise<unknown>;
  onFilter: (status: Status | null) => void;
}

/** Buttons to like or reject the card in view and, at the two sides, to show only the cards with one of these marks. */
export function LikeAndDisLikeButtonsComponent<Status extends string>(props: MarkButtonsProps<Status>) {
  const { card, statuses, pivot, filter, isLoading, onMark, onFilter } = props;
  // Only their own buttons are disabled: the next card may be marked while the server still saves the last one.
  const [cardsBeingMarked, setCardsBeingMarked] = useState<(number | undefined)[]>([]);
  const [hasHadCard, setHasHadCard] = useState(false);
  if (pivot && !hasHadCard) setHasHadCard(true);
  const canFilter = hasHadCard || filter !== null;

  const mark = async (status: Status | null) => {
    setCardsBeingMarked((cards) => [...cards, card]);
    await onMark(status);
    setCardsBeingMarked((cards) => cards.filter((other) => other !== card));
  };

  const markButton = (side: Side) => {
    const { label, color } = looks[side];
    const isOn = pivot?.status === statuses[side];
    return (
      <Touchable
        role="checkbox"
        aria-label={label}
        aria-checked={isOn}
        disabled={cardsBeingMarked.includes(card)}
        ignoresDoubleTap
        style={[styles.button, { borderWidth: 1, borderColor: color, backgroundColor: isOn ? color : colors.white }]}
        onPress={() => mark(isOn ? null : statuses[side])}
      >
        {side === 'like' ? (
          <IconComponent name="heart" size={22} color={isOn ? colors.white : color} />
        ) : (
          <Image source={isOn ? thumbsDownWhite : thumbsDownGray} style={styles.thumb} />
        )}
      </Touchable>
    );
  };

  const filterButton = (side: Side) => {
    const isOn = filter === statuses[side];
    return (
      <Touchable
        role="checkbox"
        aria-label={looks[side].filterLabel}
        aria-checked={isOn}
        disabled={!canFilter}
        style={[styles.button, !canFilter && styles.dimmed]}
        onPress={() => onFilter(isOn ? null : statuses[side])}
      >
        <Image source={looks[side].filter[Number(isOn)]} style={styles.filter} />
      </Touchable>
    );
  };

  return (
    <View style={styles.bar}>
      {!isLoading && (
        <>
          {filterButton('dislike')}
          {pivot && (
            // Other buttons for each card, since the same ones would ignore the next quick tap.
            <View key={card} style={styles.pair}>
              {markButton('dislike')}
              {markButton('like')}
            </View>
          )}
          {filterButton('like')}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 66,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  pair: { flexDirection: 'row', gap: 24 },
  button: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.4 },
  thumb: { width: 20, height: 20 },
  filter: { width: 24, height: 24 },
});
