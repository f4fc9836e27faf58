import { StyleSheet } from 'react-native';
import { IconComponent, type IconName } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';
import { Touchable } from './Touchable';

/** A few blue words to press: the way to more of something. */
export const LinkButton = ({ text, icon, onPress }: { text: string; icon?: IconName; onPress: () => void }) => (
  <Touchable hitSlop={6} style={styles.link} onPress={onPress}>
    {icon && <IconComponent name={icon} size={12} color={colors.blue} />}
    <PersianTextRegularComponent style={styles.text}>{text}</PersianTextRegularComponent>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { minHeight: 32, alignSelf: 'center', flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  text: { fontSize: 12, color: colors.blue },
});
