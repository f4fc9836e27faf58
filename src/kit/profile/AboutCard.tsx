import { StyleSheet } from 'react-native';
import { SectionCard } from '../layout/SectionCard';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

/** An agent's or an agency's text about themselves, with the code by which they can be found. */
export const AboutCard = ({ title, code, text }: Record<'title' | 'code' | 'text', string>) => (
  <SectionCard
    title={title}
    aside={<PersianTextRegularComponent style={styles.code}>{code}</PersianTextRegularComponent>}
  >
    <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
  </SectionCard>
);

const styles = StyleSheet.create({
  code: { fontSize: 12, color: colors.dark },
  text: { fontSize: 13, lineHeight: 24, textAlign: 'right', writingDirection: 'rtl', color: colors.dark },
});
