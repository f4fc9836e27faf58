/*
 * Draws a pressable row and keeps no state of its own: the parent starts the search in `onPress`
 * and reports its progress through `isFinding`. While that is true, a spinner takes the place of
 * the picture and the row ignores presses, so a second search can't start from here.
 */
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { ImageCatalogue } from '../pictures/images';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

interface MyLocationButtonProps {
  text: string;
  isFinding: boolean;
  onPress: () => void;
}

/** The row above a list of places that chooses the user's own position. */
export function MyLocationButton({ text, isFinding, onPress }: MyLocationButtonProps) {
  // Spinner and picture are both hidden from screen readers, which leaves `text` as the row's name
  // in either state.
  return (
    <Touchable disabled={isFinding} onPress={onPress} style={styles.row}>
      {isFinding ? (
        <ActivityIndicator color={colors.blue} aria-hidden />
      ) : (
        <Image aria-hidden source={ImageCatalogue.currentLocation} resizeMode="contain" style={styles.picture} />
      )}
      <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, paddingHorizontal: 20, flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  picture: { width: 20, height: 20 },
  text: { fontSize: 13, color: colors.blue },
});
