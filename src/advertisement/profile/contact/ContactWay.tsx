/*
 * One line of the contact dialog: a caption, a round icon and a press handler from the parent. The
 * whole row is the target, and its visible text also serves as its name, so it needs no label.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import type { IconName } from '../../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { RoundIcon } from './RoundIcon';

export const ContactWay = ({ text, icon, onPress }: { text: string; icon: IconName; onPress: () => void }) => (
  <Touchable style={styles.way} onPress={onPress}>
    <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
    <RoundIcon name={icon} />
  </Touchable>
);

/**
 * `row-reverse` starts the row at the right with the text, and `space-between` pushes the icon to
 * the left edge.
 */
const styles = StyleSheet.create({
  way: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: 13, color: colors.dark },
});
