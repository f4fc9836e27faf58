/*
 * Shows the owner's own words about the home in a titled card.
 */
import { StyleSheet } from 'react-native';
import { SectionCard } from '../../../kit/layout/SectionCard';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import type { SectionProps } from './sections';

/**
 * A null, missing or zero-length description counts as empty; one of mere spaces does not, and
 * gives a card that looks blank.
 */
export const DescriptionComponent = ({ advertisement: { description } }: SectionProps) => (
  <SectionCard title="توضیحات مالک" emptyText="توضیحاتی برای این ملک ثبت نشده است." isEmpty={!description}>
    <PersianTextRegularComponent selectable style={styles.text}>
      {description}
    </PersianTextRegularComponent>
  </SectionCard>
);

const styles = StyleSheet.create({ text: { fontSize: 13, lineHeight: 25, textAlign: 'right', color: colors.dark } });
