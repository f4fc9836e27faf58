/*
 * Draws a question with its two answers and decides which callbacks each way of closing hands to
 * `close`. The open state comes from the caller's `useDialog`, so different question dialogs can
 * share this layout and still follow their own rules for opening. Texts and colours take a
 * separate path, through `useLastShown`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { ScrollView } from '../lists/ScrollView';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { ModalLayer } from './ModalLayer';
import type { useDialog } from './useDialog';
import { useLastShown } from './useLastShown';

/**
 * No defaults are set here or in `QuestionBox`; the components that wrap it supply them.
 */
export interface QuestionProps {
  text?: string;
  yesText?: string;
  noText?: string;
  yesColor?: string;
  noColor?: string;
  onPressYes?: () => void;
  onPressNo?: () => void;
  /** For a yes that only opens something, such as a guide, and doesn't answer the question. */
  staysOpenOnYes?: boolean;
  /** After every way of closing. The parent clears its flag here. */
  onHide?: () => void;
}

interface QuestionBoxProps extends QuestionProps {
  /**
   * The caller runs the hook and passes its result, since the hook's arguments differ between
   * callers.
   */
  dialog: ReturnType<typeof useDialog>;
  title?: ReactNode;
  tintsStatusBar?: boolean;
}

/** A question with two answers, yes at the left. */
export function QuestionBox({
  dialog: { isOpen, close },
  tintsStatusBar,
  onPressYes,
  onPressNo,
  staysOpenOnYes,
  onHide,
  ...texts
}: QuestionBoxProps) {
  // Handlers are left out of this: they are used as the latest render gave them, while texts and
  // colours follow `isOpen`.
  const { title, text, yesText, noText, yesColor, noColor } = useLastShown(isOpen, texts);
  const { width } = useScreen();
  // An answer goes to `close` ahead of `onHide`, so the parent hears the answer first. The back
  // button and a touch outside pass `onHide` alone and count as neither answer. With
  // `staysOpenOnYes`, yes calls just `onPressYes`: no closing and no `onHide`.
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={() => close(onHide)}
      label={text}
      tintsStatusBar={tintsStatusBar}
      boxStyle={{ width: (width * 2) / 3 }}
    >
      {title}
      <ScrollView>
        <PersianTextRegularComponent style={[styles.question, !!title && styles.underTitle]}>
          {text}
        </PersianTextRegularComponent>
      </ScrollView>
      <View style={styles.answers}>
        <Touchable
          style={[styles.answer, styles.yes]}
          onPress={() => (staysOpenOnYes ? onPressYes?.() : close(onPressYes, onHide))}
        >
          <PersianTextRegularComponent style={[styles.label, { color: yesColor }]}>
            {yesText}
          </PersianTextRegularComponent>
        </Touchable>
        <Touchable style={styles.answer} onPress={() => close(onPressNo, onHide)}>
          <PersianTextRegularComponent style={[styles.label, { color: noColor }]}>{noText}</PersianTextRegularComponent>
        </Touchable>
      </View>
    </ModalLayer>
  );
}

/**
 * The 28 above the question is dropped under a title, which brings its own spacing.
 */
const styles = StyleSheet.create({
  question: {
    paddingHorizontal: 20,
    paddingTop: 28,
    paddingBottom: 24,
    fontSize: 12,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.dark,
  },
  underTitle: { paddingTop: 0 },
  answers: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.lightGray },
  answer: { flex: 1, height: 45, alignItems: 'center', justifyContent: 'center' },
  yes: { borderRightWidth: 1, borderRightColor: colors.lightGray },
  label: { fontSize: 12 },
});
