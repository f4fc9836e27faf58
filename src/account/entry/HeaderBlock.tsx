import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreen } from '../../kit/theme/screen';
import { useIsKeyboardOpen } from '../../platform/shell/keyboard';

interface HeaderBlockProps {
  /** As wide as the screen, and aligned with the lower edge of the block. */
  picture: ImageSourcePropType;
  children: ReactNode;
  /** Remains visible while the keyboard is open. */
  foot?: ReactNode;
}

/** The picture on top of a form. It makes room while the keyboard is open. */
export function HeaderBlock({ picture, children, foot }: HeaderBlockProps) {
  const { width, height } = useScreen();
  const isKeyboardOpen = useIsKeyboardOpen();
  const blockHeight = height / 2.73;
  return (
    <View style={[styles.block, gently, { height: blockHeight, marginTop: isKeyboardOpen ? -height / 4.5 : 0 }]}>
      <Image source={picture} style={[styles.picture, { width, height: Math.max(blockHeight, width * 0.8) }]} />
      <View style={[styles.content, gently, isKeyboardOpen && styles.hidden]}>{children}</View>
      {foot}
    </View>
  );
}

// Only browsers use these styles. On phones, `LayoutAnimation` animates the changes when the keyboard opens or closes.
const gently = {
  transitionProperty: 'margin-top, opacity',
  transitionDuration: '200ms',
  transitionTimingFunction: 'linear',
} as ViewStyle;

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  picture: { position: 'absolute', bottom: 0, resizeMode: 'stretch' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
