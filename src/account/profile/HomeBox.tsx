import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { shadow } from '../../kit/theme/shadow';

interface HomeBoxProps {
  label: string;
  color: string;
  /** Shows a mark for new content on the screen that it opens. */
  hasDot?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** One of the squares on the user home: a picture on a coloured disc, and what it leads to. A large font makes it larger. */
export function HomeBox({ label, color, hasDot, onPress, children }: HomeBoxProps) {
  const side = (useScreen().width - 100) / 3;
  return (
    <Touchable
      aria-label={hasDot ? `${label}، تازه` : label}
      style={[styles.box, { minWidth: side, minHeight: side }]}
      onPress={onPress}
    >
      <View style={[styles.disc, { backgroundColor: color }]}>
        {children}
        {hasDot && <View style={styles.dot} />}
      </View>
      <PersianTextRegularComponent style={styles.label}>{label}</PersianTextRegularComponent>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    padding: 4,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: colors.white,
    ...shadow('0 2px 8px #6e768833'),
  },
  disc: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.red,
  },
  label: { fontSize: 13, textAlign: 'center', color: colors.dark },
});
