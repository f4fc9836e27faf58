/*
 * Shows the owner's own words about a home in a card. A missing description and an empty one are
 * treated alike, and the card gets its empty text. The text can be selected, so a reader can copy
 * from it.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { PersianTextRegularComponent } from '../../kit/texts';
import { SectionCard } from './SectionCard';
import type { SectionProps } from './sections';

export const DescriptionComponent = ({ advertisement: { description } }: SectionProps) => (
  <SectionCard title="توضیحات مالک" emptyText="توضیحاتی برای این ملک ثبت نشده است." isEmpty={!description}>
    <PersianTextRegularComponent selectable style={styles.text}>
      {description}
    </PersianTextRegularComponent>
  </SectionCard>
);

const styles = StyleSheet.create({ text: { fontSize: 13, lineHeight: 25, textAlign: 'right', color: colors.dark } });
