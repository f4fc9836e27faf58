/*
 * Lays out a message as a title, a scrolling body, a button across the bottom and a cross in the
 * corner. It holds no open state: the caller controls `isOpen` and gets presses back through two
 * separate callbacks. Title and button stay in place while a long body scrolls.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { ScrollView } from '../lists/ScrollView';
import { IconComponent } from '../pictures/icons';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { ModalLayer } from './ModalLayer';
import { useLastShown } from './useLastShown';

/**
 * Neither callback closes the box by itself or calls the other. A caller that wants the button to
 * close it must do so in `onDismiss` too.
 */
interface MessageBoxProps {
  isOpen: boolean;
  titleText?: string;
  text?: string;
  /** Shown instead of the text. */
  children?: ReactNode;
  dismissText?: string;
  /** Called by the button at the bottom. */
  onDismiss: () => void;
  /** Called by the cross, the back button and a touch outside. */
  onClose: () => void;
}

/** A message with one button, which confirms and closes it. */
export function MessageBox({ isOpen, onDismiss, onClose, ...texts }: MessageBoxProps) {
  // Everything that is drawn comes from this hook's result, not straight from the props, because
  // the box can still be visible while it fades out.
  const { titleText, text, children, dismissText } = useLastShown(isOpen, texts);
  const { width } = useScreen();
  // With an empty title the dialog is named by its text. `children` replace the text unless they
  // are null or undefined.
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={onClose}
      label={titleText || text}
      shade="#00000099"
      tintsStatusBar
      boxStyle={{ width: (width * 2) / 3 }}
    >
      <PersianTextMediumComponent style={styles.title}>{titleText}</PersianTextMediumComponent>
      <ScrollView>
        {children ?? <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>}
      </ScrollView>
      <Touchable style={styles.dismiss} onPress={onDismiss}>
        <PersianTextRegularComponent style={styles.dismissText}>{dismissText}</PersianTextRegularComponent>
      </Touchable>
      <Touchable aria-label="بستن پنجره" hitSlop={8} style={styles.close} onPress={onClose}>
        <IconComponent name="cancel" size={14} color={colors.dark} />
      </Touchable>
    </ModalLayer>
  );
}

/**
 * The cross reaches 6 + 8 + 14 + 8 = 36 in from the right edge, so the title's margin of 40 keeps
 * clear of it. The minimum height holds that space even without a title.
 */
const styles = StyleSheet.create({
  title: { marginTop: 24, marginHorizontal: 40, minHeight: 26, fontSize: 15, textAlign: 'center', color: colors.dark },
  text: {
    paddingHorizontal: 20,
    paddingTop: 8,
    paddingBottom: 24,
    fontSize: 12,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.dark,
  },
  dismiss: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.lightGray,
  },
  dismissText: { fontSize: 12, color: colors.blue },
  close: { position: 'absolute', top: 6, right: 6, padding: 8 },
});
