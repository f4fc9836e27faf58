/*
 * Draws a small white circle with a cross and reports a press through `onPress`. The label comes
 * from the caller, so that a screen reader can tell which picture would go.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent } from '../../../kit/pictures/icons';
import { colors } from '../../../kit/theme/colors';

/** The cross in the corner of a stored picture. */
export function RemoveImageButtonComponent({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.corner}>
      <View style={styles.cross}>
        <IconComponent name="cancel" size={12} color={colors.dark} />
      </View>
    </Touchable>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The touch area of 44 is larger than the visible circle of 26, which leaves 9 around it on each
 * side.
 */
const styles = StyleSheet.create({
  corner: { ...centred, position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
  cross: { ...centred, width: 26, height: 26, borderRadius: 13, backgroundColor: colors.white },
});
