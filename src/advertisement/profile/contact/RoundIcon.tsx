/*
 * A white icon on a green disc, shared by the call button and the rows of the contact dialog. It
 * handles no press itself; the parent has to wrap it.
 */
import { StyleSheet, View } from 'react-native';
import { IconComponent, type IconName } from '../../../kit/pictures/icons';
import { colors } from '../../../kit/theme/colors';

export const RoundIcon = ({ name }: { name: IconName }) => (
  <View style={styles.disc}>
    <IconComponent name={name} size={18} color={colors.white} />
  </View>
);

/**
 * The radius must stay half of the width and height, or the disc is no longer a circle.
 */
const styles = StyleSheet.create({
  disc: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green,
  },
});
