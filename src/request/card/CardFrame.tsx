import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import type { Gradient } from './looks';
import { Slope } from './Slope';

interface CardFrameProps {
  gradient: Gradient;
  /** Fills the coloured half, which takes the height that the white half leaves. */
  top: ReactNode;
  /** On the white half. */
  children?: ReactNode;
}

/** The frame of all cards about requests: a coloured half above a white one, drawn as a pile. It fills its parent. */
export const CardFrame = ({ gradient, top, children }: CardFrameProps) => (
  <View style={styles.card}>
    <View style={[styles.sheet, styles.lowest]} />
    <View style={[styles.sheet, styles.lower]} />
    <View style={[styles.sheet, styles.panel]} />
    <Slope gradient={gradient} style={styles.top}>
      {top}
    </Slope>
    <View style={styles.bottom}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { flex: 1, paddingBottom: 18 },
  sheet: {
    position: 'absolute',
    top: 28,
    borderRadius: 8,
    backgroundColor: colors.white,
    ...shadow('0 1px 5px #2e344026'),
  },
  lowest: { right: 26, bottom: 6, left: 26 },
  lower: { right: 14, bottom: 12, left: 14 },
  panel: { right: 3, bottom: 18, left: 3 },
  top: { flex: 1, marginHorizontal: 18, borderRadius: 8, overflow: 'hidden', ...shadow('0 0 12px #1B145540') },
  bottom: { minHeight: 64, paddingHorizontal: 18, paddingVertical: 10, justifyContent: 'center', gap: 6 },
});
