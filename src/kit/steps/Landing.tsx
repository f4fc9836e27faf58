/*
 * Puts `LandingHead` above a start button and a line about the duration. It holds no state and
 * doesn't navigate: a press only calls `onStart`, so the parent decides what starting means.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { ScrollView } from '../lists/ScrollView';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { type Introduction, LANDING_BACKGROUND, LandingHead } from './LandingHead';

interface LandingProps {
  introduction: Introduction;
  buttonText: string;
  /** How long the wizard takes. */
  durationText: string;
  onStart: () => void;
}

/** The tab page that introduces a wizard and starts it. */
export function Landing({ introduction, buttonText, durationText, onStart }: LandingProps) {
  const { height } = useScreen();
  // The head takes about 59% of the screen's height, for example 500 of 850, and keeps its default
  // top padding because no bar floats over it here.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <LandingHead {...introduction} height={height / 1.7} />
      <View style={styles.start}>
        <Touchable onPress={onStart} activeOpacity={0.8} style={styles.button}>
          <PersianTextMediumComponent style={styles.buttonText}>{buttonText}</PersianTextMediumComponent>
        </Touchable>
        <PersianTextRegularComponent style={styles.duration}>{durationText}</PersianTextRegularComponent>
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` on the content and `flex` on `start` hand the rest of the page to the button and the
 * duration, which are centred there. The page has the background that the head's curve is meant to
 * lie on, so both areas look continuous.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LANDING_BACKGROUND },
  content: { flexGrow: 1 },
  start: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 16 },
  button: {
    width: 240,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: colors.purple,
  },
  buttonText: { fontSize: 14, color: colors.white },
  duration: { fontSize: 12, color: colors.dark },
});
