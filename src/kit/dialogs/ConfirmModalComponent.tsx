/*
 * Fills in the default wording and colours of a yes/no question and passes it to `QuestionBox`,
 * while `useDialog` turns the parent's flag into the open state.
 */
import { StyleSheet } from 'react-native';
import { PersianTextMediumComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { QuestionBox, type QuestionProps } from './QuestionBox';
import { useDialog } from './useDialog';

export interface ConfirmModalProps extends QuestionProps {
  isVisible: boolean;
  titleText?: string;
}

/** Asks before something is done. It can't be open at its first render, only from the parent's next render on. */
export function ConfirmModalComponent(props: ConfirmModalProps) {
  // Defaults replace `undefined` only, so an empty string stays empty. `handlers` collects the
  // remaining props, among them `onHide` and `staysOpenOnYes`.
  const {
    isVisible,
    titleText,
    text = 'موافقید؟',
    yesText = 'بله',
    noText = 'خیر',
    yesColor = colors.blue,
    noColor = '#EE4957',
    ...handlers
  } = props;
  // An empty title becomes `false`, so `QuestionBox` keeps its larger padding above the text.
  return (
    <QuestionBox
      {...handlers}
      {...{ text, yesText, noText, yesColor, noColor }}
      dialog={useDialog(props, isVisible)}
      title={!!titleText && <PersianTextMediumComponent style={styles.title}>{titleText}</PersianTextMediumComponent>}
      tintsStatusBar
    />
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: 20,
    paddingHorizontal: 20,
    lineHeight: 24,
    fontSize: 14,
    textAlign: 'center',
    color: colors.dark,
  },
});
