/*
 * Lays a red, half-transparent cover with an error text over a picture whose upload failed. Its
 * button dispatches `dropFailedPicture` with the picture's upload key, since such a picture has no
 * server id to go by.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../../core/store/store';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { dropFailedPicture } from '../requests';
import { TileButton } from './TileButton';

/** Covers a picture that could not be sent, and offers to drop it. */
export function FailedImageOverlayComponent({ imageKey }: { imageKey?: string }) {
  const dispatch = useAppDispatch();
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <PersianTextMediumComponent role="alert" style={styles.text}>
        خطا در آپلود تصویر
      </PersianTextMediumComponent>
      <TileButton text="حذف تصویر" onPress={() => dispatch(dropFailedPicture(imageKey))} />
    </View>
  );
}

/**
 * `B3` is appended as the alpha channel, about 70% opaque, so `darkRed` must be a six-digit hex
 * colour.
 */
const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', gap: 4, backgroundColor: `${colors.darkRed}B3` },
  text: { fontSize: 12, color: colors.white },
});
