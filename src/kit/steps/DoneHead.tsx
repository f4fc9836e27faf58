/*
 * Draws the head of a final step: a curved picture with a success animation and two texts over it.
 * The picture is positioned absolutely and rendered first, so it lies behind the content and
 * stretches with it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import success from '../../../assets/animations/success.json';
import { Animation } from '../pictures/Animation';
import { ImageCatalogue } from '../pictures/images';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { STEP_BAR_HEIGHT } from './StepBar';

/** Says that something is registered, and in `note` what happens next. It lies under a floating `StepBar`. */
export function DoneHead({ text, note }: Record<'text' | 'note', string>) {
  const { width } = useScreen();
  const { top } = useSafeAreaInsets();
  // A minimum, not a fixed height, so long or enlarged texts can make the head grow. With a width
  // of 360 and a top inset of 24 it is 24 + 375 = 399. The content then starts at 24 + 47 - 15 =
  // 56, which is 15 above the lower edge of the bar.
  return (
    <View style={{ minHeight: top + (width * 25) / 24 }}>
      <Image aria-hidden source={ImageCatalogue.largeDarkCurveBackground} resizeMode="stretch" style={styles.curve} />
      <View style={[styles.head, { paddingTop: top + STEP_BAR_HEIGHT - 15 }]}>
        <Animation source={success} loop={false} style={styles.animation} />
        <PersianTextMediumComponent style={styles.done}>{text}</PersianTextMediumComponent>
        <PersianTextRegularComponent style={styles.note}>{note}</PersianTextRegularComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  curve: { position: 'absolute', width: '100%', height: '100%' },
  head: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingBottom: 44 },
  animation: { width: 200, height: 200 },
  done: { fontSize: 14, textAlign: 'center', color: colors.green },
  note: { fontSize: 12, lineHeight: 21, textAlign: 'center', color: colors.dark },
});
