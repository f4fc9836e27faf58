import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from '../lists/ScrollView';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

/** The content of a step with one question: its prompt above a group of chips, such as the estate types. */
export function ChoicePage({ prompt, children }: { prompt: string; children: ReactNode }) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PersianTextMediumComponent style={styles.prompt}>{prompt}</PersianTextMediumComponent>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 24, gap: 12 },
  prompt: { marginHorizontal: 20, fontSize: 14, textAlign: 'center', writingDirection: 'rtl', color: colors.dark },
});
