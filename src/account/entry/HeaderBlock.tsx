import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreen } from '../../kit/theme/screen';
import { useIsKeyboardOpen } from '../../platform/shell/keyboard';
import { BAR_HEIGHT } from './CloseTopBarComponent';

interface HeaderBlockProps {
  /** As wide as the screen, and aligned with the lower edge of the block. */
  picture: ImageSourcePropType;
  /** Whether the bar lies over the block. The children then begin below it, also on a short phone. */
  isUnderBar?: boolean;
  children: ReactNode;
  /** Remains visible while the keyboard is open. */
  foot?: ReactNode;
}

/** The picture on top of a form, with the children at its lower edge. It makes room while the keyboard is open. */
export function HeaderBlock({ picture, isUnderBar, children, foot }: HeaderBlockProps) {
  const { width, height } = useScreen();
  const { top } = useSafeAreaInsets();
  const isKeyboardOpen = useIsKeyboardOpen();
  const blockHeight = height / 2.73;
  return (
    <View
      style={[
        styles.block,
        gently,
        { minHeight: blockHeight },
        isKeyboardOpen && { maxHeight: blockHeight, marginTop: -height / 4.5 },
      ]}
    >
      <Image source={picture} style={[styles.picture, { width, height: width * 0.8 }]} />
      <View style={[styles.content, gently, isKeyboardOpen && styles.hidden]}>
        <View style={[styles.above, isUnderBar && { minHeight: BAR_HEIGHT + top }]} />
        {children}
      </View>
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
  // While the keyboard is open, the hidden content may be higher than the block, and ends at the foot.
  block: { justifyContent: 'flex-end', overflow: 'hidden' },
  picture: { position: 'absolute', bottom: 0, minHeight: '100%', resizeMode: 'stretch' },
  content: { flexGrow: 1, flexShrink: 0, alignItems: 'center' },
  above: { flexGrow: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
