/*
 * Draws one reason of the report form as a row with a round tick mark. It keeps no state: the
 * parent passes the selection in and changes it when onPress fires.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

interface OptionProps {
  text: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The white tick is rendered in both states. On the white mark of an unselected row it can't be
 * seen, and selecting turns the mark blue behind it, so nothing shifts.
 */
export const OptionComponent = ({ text, isSelected, onPress }: OptionProps) => (
  <Touchable role="checkbox" aria-checked={isSelected} style={styles.row} onPress={onPress}>
    <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
    <View style={[styles.mark, isSelected && styles.selected]}>
      <IconComponent name="tick" size={10} color={colors.white} />
    </View>
  </Touchable>
);

/**
 * Long text wraps beside the 20 wide mark, and the row grows from its minimum height of 48.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingHorizontal: 15,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: '#E4EAF1',
  },
  text: { flex: 1, fontSize: 12, lineHeight: 20, textAlign: 'right', color: colors.dark },
  mark: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.lightGray,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.blue, backgroundColor: colors.blue },
});
