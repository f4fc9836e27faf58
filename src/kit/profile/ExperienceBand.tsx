/*
 * Shows two durations and any children over a drawing. The height comes from the content, at least
 * 110, and the drawing is stretched to fill it.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { DateTime, Day } from '../../reference/values';
import { getDateDiffText } from '../../rules/times';
import { curve } from '../pictures/drawings';
import { TextCells } from './TextCells';

interface ExperienceBandProps {
  /**
   * A missing date isn't skipped: it goes to `getDateDiffText` too, and the label follows whatever
   * comes back.
   */
  startedAt: Day | null | undefined;
  joinedAt: DateTime | undefined;
  children?: ReactNode;
}

/** The curved band under a profile's header: how long they have worked in this trade and been on the marketplace. */
export const ExperienceBand = ({ startedAt, joinedAt, children }: ExperienceBandProps) => (
  <View style={styles.band}>
    <Image source={curve} resizeMode="stretch" style={styles.curve} />
    <View style={styles.content}>
      <TextCells texts={[`${getDateDiffText(startedAt)} سابقه`, `${getDateDiffText(joinedAt)} در وارنو `]} />
      {children}
    </View>
  </View>
);

/**
 * `curve` is out of the flow, and `band` overlaps what is above it by one point.
 */
const styles = StyleSheet.create({
  band: { marginTop: -1 },
  curve: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  content: { minHeight: 110, paddingTop: 14, paddingBottom: 34, paddingHorizontal: 20, alignItems: 'center', gap: 8 },
});
