/*
 * Fills the page with `LandingHead` in the upper half of the screen and the question centred in
 * what remains. The page scrolls when the two need more than the screen's height.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '../lists/ScrollView';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { type Introduction, LANDING_BACKGROUND, LandingHead } from './LandingHead';
import { STEP_BAR_HEIGHT } from './StepBar';

interface KindPageProps {
  introduction: Introduction;
  prompt: string;
  /** The `KindButtons`. */
  children: ReactNode;
}

/** The content of a wizard's first step, under a floating bar: the head of the landing page, and the kinds. */
export function KindPage({ introduction, prompt, children }: KindPageProps) {
  const { height } = useScreen();
  const { top } = useSafeAreaInsets();
  // The top padding replaces the head's default of 24, to keep the picture clear of the inset and
  // the floating bar. With a height of 800 and an inset of 24, the head is 400 high, with 71 of it
  // as top padding.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <LandingHead {...introduction} height={height / 2} paddingTop={top + STEP_BAR_HEIGHT} />
      <View style={styles.question}>
        <PersianTextMediumComponent style={styles.prompt}>{prompt}</PersianTextMediumComponent>
        {children}
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the content to the height of the page, which gives `question` room to
 * centre itself in.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: LANDING_BACKGROUND },
  content: { flexGrow: 1 },
  question: { flex: 1, justifyContent: 'center', gap: 20, paddingVertical: 20 },
  prompt: { fontSize: 14, textAlign: 'center', writingDirection: 'rtl', color: colors.dark },
});
