import { type ReactNode, useContext, useEffect } from 'react';
import { Modal, Platform, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { onBackButton } from '../../platform/shell/backButton';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { useLatest } from '../../platform/useLatest';
import { Button } from '../buttons/Button';
import { colors } from '../theme/colors';
import { FRAME_WIDTH } from '../theme/screen';
import { useHasBeen } from '../useHasBeen';
import { useFocusBack } from './useFocusBack';

export interface ModalLayerProps {
  isOpen: boolean;
  /** The back button, Escape, and a touch outside the box. */
  onClose: () => void;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** The colour over the page beneath. */
  shade?: string;
  fades?: boolean;
  closesOutside?: boolean;
  tintsStatusBar?: boolean;
  /** The white box in the middle; callers give its width. */
  boxStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The browser draws the fading itself, and must not where its user asked for stillness. */
const isStill = () => Platform.OS === 'web' && !window.matchMedia?.('(prefers-reduced-motion: no-preference)').matches;

/** What opens last lies on top. The browser leaves dialogs in the order in which their pages were rendered. */
function bringToFront(box: View | null) {
  if (Platform.OS !== 'web' || !box) return;
  const place = (box as unknown as HTMLElement).closest('body > *');
  if (place && place !== document.body.lastElementChild) document.body.append(place);
}

/** Android leaves a dialog's window as it is when the keyboard comes: the box has to make do with the room above. */
const Layer = Platform.OS === 'web' ? View : KeyboardRoom;

/** A box over the whole screen, or over the phone-wide frame of a browser window. Every dialog of the app is one. */
export function ModalLayer({
  isOpen,
  onClose,
  label,
  shade = '#000000b3',
  fades = true,
  closesOutside = true,
  tintsStatusBar = false,
  boxStyle,
  children,
}: ModalLayerProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const giveFocusBack = useFocusBack(isOpen);

  // The phone hands its back button to an open dialog, a browser does not.
  const close = useLatest(onClose);
  useEffect(() => {
    if (!isOpen) return;
    return onBackButton(() => {
      close.current();
      return true;
    });
  }, [isOpen, close]);

  // Most dialogs of a screen are never opened, and cost nothing until they are.
  if (!useHasBeen(isOpen)) return null;

  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={fades && !isStill() ? 'fade' : 'none'}
      onRequestClose={onClose}
      onDismiss={giveFocusBack}
      aria-label={label}
    >
      {tintsStatusBar && isOpen && <StatusBar translucent backgroundColor={shade} barStyle="dark-content" />}
      <Layer
        style={[
          styles.layer,
          { backgroundColor: shade, paddingTop: 24 + (insets?.top ?? 0), paddingBottom: 24 + (insets?.bottom ?? 0) },
        ]}
      >
        <View ref={bringToFront} style={[styles.box, boxStyle]}>
          {children}
        </View>
        <Button.ModalOverlay testID="outside" disabled={!closesOutside} onPress={onClose} activeOpacity={1} />
      </Layer>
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
  box: { zIndex: 1, maxHeight: '100%', borderRadius: 3, overflow: 'hidden', backgroundColor: colors.white },
});
