/*
 * Draws grey shapes where the parts of a home's page will appear: a picture, a card with two
 * lines, four round figures and a large area below. Its only input is `onClose`, so it can be
 * shown before there is any record.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { PICTURE_RATIO } from './header/pictureRatio';

/** A placeholder for a home's page while the home is loading, with the page's close button. */
export function ProfileSkeleton({ onClose }: { onClose: () => void }) {
  const { width } = useScreen();
  const { top } = useSafeAreaInsets();
  // The picture's height follows from the screen's width, so it changes when the screen turns. The
  // close button comes last and is positioned absolutely, so it lies over the picture; `top + 5`
  // keeps it below the status bar or a notch.
  return (
    <View style={styles.page}>
      <View role="progressbar" aria-label="در حال بارگذاری" style={[styles.shape, { height: width * PICTURE_RATIO }]} />
      <View style={styles.card}>
        <View style={[styles.shape, styles.line]} />
        <View style={[styles.shape, styles.line, styles.short]} />
      </View>
      <View style={styles.figures}>
        {[0, 1, 2, 3].map((figure) => (
          <View key={figure} style={[styles.shape, styles.figure]} />
        ))}
      </View>
      <View style={[styles.shape, styles.map]} />
      <Touchable aria-label="بستن" style={[styles.close, { top: top + 5 }]} onPress={onClose}>
        <IconComponent name="cancel" size={20} color={colors.dark} />
      </Touchable>
    </View>
  );
}

/**
 * The negative margin pulls the card 43 points up over the picture. `map` has no height of its own
 * and takes what the other shapes leave.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F4F6F9' },
  shape: { backgroundColor: '#E1E6ED' },
  card: { marginTop: -43, marginHorizontal: 15, padding: 18, gap: 14, borderRadius: 8, backgroundColor: colors.white },
  line: { height: 14, borderRadius: 7 },
  short: { width: '60%', alignSelf: 'flex-end' },
  figures: { flexDirection: 'row-reverse', justifyContent: 'space-around', paddingVertical: 22 },
  figure: { width: 44, height: 44, borderRadius: 22 },
  map: { flex: 1 },
  close: { position: 'absolute', right: 5, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
