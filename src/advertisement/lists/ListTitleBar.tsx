import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../kit/buttons/Touchable';
import { TitleBarComponent, type TitleBarProps } from '../../kit/layout/TitleBarComponent';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';

/** The title bar of a list of one's own homes: opposite the icon that leaves the page, another one begins a new home. */
export const ListTitleBar = ({ onAdd, ...bar }: TitleBarProps & { onAdd: () => void }) => (
  <View>
    <TitleBarComponent {...bar} />
    <Touchable
      aria-label="ثبت آگهی"
      style={[styles.add, bar.iconPlace === 'left' ? styles.right : styles.left]}
      onPress={onAdd}
    >
      <IconComponent name="plus" size={18} color={colors.blue} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  add: { position: 'absolute', bottom: 0, width: 48, height: 45, alignItems: 'center', justifyContent: 'center' },
  right: { right: 0 },
  left: { left: 0 },
});
