import { type ReactNode, useContext, useEffect, useState } from 'react';
import { Modal, Platform, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { onBackButton } from '../../platform/shell/backButton';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { leftOfDoubleTap, surroundingsOfTap } from '../../platform/strayTap';
import { useLatest } from '../../platform/useLatest';
import { Button } from '../buttons/Button';
import { colors } from '../theme/colors';
import { FRAME_WIDTH } from '../theme/screen';
import { useHasBeen } from '../useHasBeen';
import { useFocusBack } from './useFocusBack';

export interface ModalLayerProps {
  isOpen: boolean;
  /** Called by the back button, Escape, and a touch outside the box. */
  onClose: () => void;
  /** The dialog's name for screen readers. */
  label?: string;
  /** The colour over the page beneath. */
  shade?: string;
  /** Every dialog fades out. */
  fadesIn?: boolean;
  closesOutside?: boolean;
  tintsStatusBar?: boolean;
  /** The white box in the middle; callers give its width. */
  boxStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** In a browser the fading is left out if the user prefers reduced motion. */
const isStill = () => Platform.OS === 'web' && !window.matchMedia?.('(prefers-reduced-motion: no-preference)').matches;

/** Puts the dialog that opened last on top. A browser keeps dialogs in the order in which they were first rendered. */
function bringToFront(box: View | null) {
  if (Platform.OS !== 'web' || !box) return;
  const place = (box as unknown as HTMLElement).closest('body > *');
  if (place && place !== document.body.lastElementChild) document.body.append(place);
}

/** On Android the keyboard doesn't resize a dialog's window, so the box is kept in the space above the keyboard. */
const Layer = Platform.OS === 'web' ? View : KeyboardRoom;

/**
 * A browser shows a dialog until it has faded out. If a double tap has closed it, this takes the second tap: the buttons
 * of the page beneath ignore that one by themselves, but its fields don't. A later or more distant tap belongs to the
 * page.
 */
function DoubleTapCover() {
  const [isOver, setIsOver] = useState(false);
  const [surroundings] = useState(surroundingsOfTap);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), leftOfDoubleTap());
    return () => clearTimeout(timer);
  }, []);
  return !isOver && surroundings && <View testID="doubleTapCover" style={[styles.cover, surroundings]} />;
}

/** A box over the whole screen, or over the phone-wide frame of a browser window. Every dialog of the app is one. */
export function ModalLayer({
  isOpen,
  onClose,
  label,
  shade = '#000000b3',
  fadesIn = true,
  closesOutside = true,
  tintsStatusBar = false,
  boxStyle,
  children,
}: ModalLayerProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const giveFocusBack = useFocusBack(isOpen);

  // On the phone `Modal` handles the back button itself, in a browser it doesn't.
  const close = useLatest(onClose);
  useEffect(() => {
    if (!isOpen) return;
    return onBackButton(() => {
      close.current();
      return true;
    });
  }, [isOpen, close]);

  // Not rendered before it is first opened, since most dialogs of a screen never are.
  if (!useHasBeen(isOpen)) return null;

  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={(fadesIn || !isOpen) && !isStill() ? 'fade' : 'none'}
      onRequestClose={onClose}
      onDismiss={giveFocusBack}
      aria-label={label}
    >
      {tintsStatusBar && isOpen && <StatusBar translucent backgroundColor={shade} barStyle="dark-content" />}
      <Layer
        style={[
          styles.layer,
          !isOpen && styles.closing,
          { backgroundColor: shade, paddingTop: 24 + (insets?.top ?? 0), paddingBottom: 24 + (insets?.bottom ?? 0) },
        ]}
      >
        <View ref={bringToFront} style={[styles.box, boxStyle]}>
          {children}
        </View>
        <Button.ModalOverlay testID="outside" disabled={!closesOutside} onPress={onClose} activeOpacity={1} />
      </Layer>
      {!isOpen && <DoubleTapCover />}
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    width: '100%',
    maxWidth: Platform.OS === 'web' ? FRAME_WIDTH : undefined,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  closing: { pointerEvents: 'none' },
  cover: { position: 'absolute', pointerEvents: 'auto' },
  box: { zIndex: 1, maxHeight: '100%', borderRadius: 3, overflow: 'hidden', backgroundColor: colors.white },
});
