/*
 * Draws a centred title with a closing cross over it, and leaves the closing itself to the
 * caller's `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { IconComponent } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

/** The head of a dialog: its title, and a cross at the right. */
export function DialogHeader({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.header}>
      <PersianTextRegularComponent style={styles.title}>{title}</PersianTextRegularComponent>
      <Touchable aria-label="بستن" hitSlop={8} style={styles.close} onPress={onClose}>
        <IconComponent name="cancel" size={16} color={colors.dark} />
      </Touchable>
    </View>
  );
}

/**
 * The cross is out of the flow, so the title is centred on the full width. It takes 16 + 2 × 10 =
 * 36 of the 50 in height.
 */
const styles = StyleSheet.create({
  header: { height: 50, justifyContent: 'center' },
  title: { fontSize: 16, color: colors.dark, textAlign: 'center' },
  close: { position: 'absolute', right: 5, padding: 10 },
});
