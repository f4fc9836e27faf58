/*
 * Draws one agent of an advertisement as a row with picture, name, rating, state of cooperation
 * and a control at the end. The card works from its props alone, while the control keeps its own
 * state. What the cooperation is called and its colour come from the agent's `pivot`.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getAdvertisementAgentCooperationStatusText } from '../../agency/cooperation';
import { Touchable } from '../../kit/buttons/Touchable';
import { RatingStarsComponent } from '../../kit/cards/RatingStarsComponent';
import { IconComponent } from '../../kit/pictures/icons';
import { ImageCatalogue } from '../../kit/pictures/images';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { fullName } from '../../rules/names';
import type { Advertisement } from '../types';

/**
 * The agent's type is read off `Advertisement`, so it follows any change made there.
 */
interface AgentCardProps {
  agent: Advertisement['agents'][number];
  lastItem?: boolean;
}

/**
 * The card can't know its place in a list: the caller sets `lastItem` on the final one, and any
 * other card draws a dividing line below itself.
 */
export function AgentCardComponent({ agent, lastItem = false }: AgentCardProps) {
  const { user, average_overall_rate, number_of_reviews, pivot } = agent;
  // Gives text and colour together. The colour stands after `styles.small` in the style array and
  // so overrides the dark one there.
  const cooperation = getAdvertisementAgentCooperationStatusText(pivot);
  return (
    <View style={[styles.card, !lastItem && styles.divided]}>
      <Image source={ImageCatalogue.agentProfile} style={styles.picture} />
      <View style={styles.texts}>
        <PersianTextMediumComponent numberOfLines={1} style={styles.name}>
          {fullName(user)}
        </PersianTextMediumComponent>
        <View style={styles.rating}>
          <RatingStarsComponent value={average_overall_rate ?? 0} starsNumber={false} />
          <PersianTextRegularComponent style={styles.small}>{`(${number_of_reviews}) نظر`}</PersianTextRegularComponent>
        </View>
        <PersianTextRegularComponent style={[styles.small, { color: cooperation.color }]}>
          {cooperation.text}
        </PersianTextRegularComponent>
      </View>
      <RemovalToggle />
    </View>
  );
}

/**
 * Switches between a bin and a pair of buttons. Each card has its own state, so asking on one
 * leaves the others as they are, and unmounting forgets it.
 */
function RemovalToggle() {
  const [isAsking, setIsAsking] = useState(false);
  if (!isAsking) {
    return (
      <Touchable aria-label="حذف مشاور" style={styles.button} onPress={() => setIsAsking(true)}>
        <Image source={ImageCatalogue.trash} style={styles.trash} />
      </Touchable>
    );
  }
  // The 'خیر' button sets the state back, which brings the bin again.
  return (
    <View style={styles.buttons}>
      <Touchable aria-label="بله" style={[styles.button, styles.yes]}>
        <IconComponent name="tick" size={14} color={colors.white} />
      </Touchable>
      <Touchable aria-label="خیر" style={[styles.button, styles.no]} onPress={() => setIsAsking(false)}>
        <IconComponent name="cancel" size={14} color={colors.white} />
      </Touchable>
    </View>
  );
}

/**
 * `yes` and `no` must follow `button` in the style arrays to replace its background. Radii are
 * half the side, 28 of 56 and 17 of 34, which makes circles.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 12, flexDirection: 'row-reverse', alignItems: 'center', gap: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.lightGray },
  picture: { width: 56, height: 56, borderRadius: 28 },
  texts: { flex: 1 },
  name: { fontSize: 13, lineHeight: 22, textAlign: 'right', color: '#2E3440' },
  rating: { flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  small: { fontSize: 11, lineHeight: 20, textAlign: 'right', color: colors.dark },
  buttons: { flexDirection: 'row-reverse', gap: 8 },
  button: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F2F5FB',
  },
  yes: { backgroundColor: colors.green },
  no: { backgroundColor: colors.gray },
  trash: { width: 18, height: 18, resizeMode: 'contain' },
});
