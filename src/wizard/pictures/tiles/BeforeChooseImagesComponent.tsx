/*
 * Fills the page with an illustration, a line of encouragement and a button for the first picture.
 * It keeps no state and passes `onAdd` on to the same box that the grid uses.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageCatalogue } from '../../../kit/pictures/images';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { AddMoreImagesComponent } from './AddMoreImagesComponent';

/** Shown while there are no pictures. */
export function BeforeChooseImagesComponent({ onAdd }: { onAdd: () => void }) {
  return (
    <View style={styles.page}>
      <Image aria-hidden source={ImageCatalogue.upload} resizeMode="contain" style={styles.picture} />
      <PersianTextRegularComponent style={styles.text}>
        افزودن تصاویر واقعی شانس دیده شدن ملک شما را تا ۷ برابر بیشتر می کند.
      </PersianTextRegularComponent>
      <AddMoreImagesComponent style={styles.button} onPress={onAdd} />
    </View>
  );
}

/**
 * `button` overrides the shared box: a solid border instead of a dashed one, and a radius of 24,
 * half its height of 48, for fully round ends.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, paddingHorizontal: 40 },
  picture: { width: 180, height: 150 },
  text: { fontSize: 14, lineHeight: 26, textAlign: 'center', writingDirection: 'rtl', color: colors.dark },
  button: { width: 200, height: 48, borderStyle: 'solid', borderRadius: 24 },
});
