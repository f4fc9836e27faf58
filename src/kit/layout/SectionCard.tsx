/*
 * Draws a white rounded card with an optional head and, under it, either the content or a line of
 * text in its place. The caller chooses between them with `isEmpty`; the card doesn't inspect its
 * children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

interface SectionCardProps {
  /**
   * The head is drawn only with a title, so `aside` doesn't appear without one.
   */
  title?: string;
  /** Shown opposite the title. */
  aside?: ReactNode;
  /** Shown instead of the content when there is none. */
  emptyText?: string;
  /**
   * When true, `children` are left out even if given; otherwise `emptyText` has no effect.
   */
  isEmpty?: boolean;
  children?: ReactNode;
}

/** One topic of a page. */
export const SectionCard = ({ title, aside, emptyText, isEmpty, children }: SectionCardProps) => (
  <View style={styles.card}>
    {title && (
      <View style={styles.head}>
        <PersianTextMediumComponent role="heading" style={styles.title}>
          {title}
        </PersianTextMediumComponent>
        {aside}
      </View>
    )}
    {isEmpty ? <PersianTextRegularComponent style={styles.text}>{emptyText}</PersianTextRegularComponent> : children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginBottom: 10,
    paddingHorizontal: 18,
    paddingVertical: 14,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  head: { marginBottom: 8, flexDirection: 'row-reverse', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 14, textAlign: 'right', color: colors.blue },
  text: { fontSize: 12, lineHeight: 22, textAlign: 'right', color: colors.dark },
});
