/*
 * Gives a yes/no question the look and default answers of the explore screens, then leaves layout
 * and callbacks to `QuestionBox`.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { QuestionBox, type QuestionProps } from './QuestionBox';
import { useDialog } from './useDialog';

interface YesNoModalProps extends QuestionProps {
  isVisible?: boolean;
  title?: string;
}

/** Asks before something is done; the question of the explore screens. */
export function YesNoModal(props: YesNoModalProps) {
  const {
    isVisible,
    title,
    yesText = 'بله',
    noText = 'خیر',
    yesColor = colors.blue,
    noColor = colors.darkRed,
    ...rest
  } = props;
  // The `true` lets this dialog be open at its very first render. `text` has no default and
  // arrives through `rest`.
  return (
    <QuestionBox
      {...rest}
      {...{ yesText, noText, yesColor, noColor }}
      dialog={useDialog(props, isVisible, true)}
      title={!!title && <Text.Normal style={styles.title}>{title}</Text.Normal>}
    />
  );
}

/**
 * Equal height and line height centre a title of one line.
 */
const styles = StyleSheet.create({
  title: { height: 50, margin: 0, lineHeight: 50 },
});
