/*
 * Shows the id of the advertisement as its code, in a centred line.
 */
import { StyleSheet } from 'react-native';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import type { SectionProps } from './sections';

/**
 * Selectable, so that the code can be copied; label and id form one string.
 */
export const CodeComponent = ({ advertisement }: SectionProps) => (
  <PersianTextRegularComponent selectable style={styles.code}>
    {`کد آگهی: ${advertisement.id}`}
  </PersianTextRegularComponent>
);

const styles = StyleSheet.create({
  code: { marginBottom: 10, fontSize: 12, lineHeight: 24, textAlign: 'center', color: colors.dark },
});
