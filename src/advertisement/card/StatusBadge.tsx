import { StyleSheet, View } from 'react-native';
import { textScale } from '../../kit/text/fontScale';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { getStatusColor, getStatusText } from '../status';

interface StatusBadgeProps {
  status: string;
  /** Moves it down, to make room for the ribbon of a special home. */
  isLow: boolean;
}

/** A tab at the card's left edge that says whether the home is published. In a larger font it is below the title. */
export const StatusBadge = ({ status, isLow }: StatusBadgeProps) => (
  <View style={[styles.tab, (isLow || textScale() > 1) && styles.low]}>
    <Text.Small color={getStatusColor(status) ?? colors.dark} style={styles.text}>
      {getStatusText(status)}
    </Text.Small>
  </View>
);

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    top: 15,
    left: 0,
    paddingHorizontal: 10,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.white,
    ...shadow('0 1px 4px #00000026'),
  },
  low: { top: 42 },
  text: { margin: 0, lineHeight: 24 },
});
