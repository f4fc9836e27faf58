import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { IconComponent } from '../pictures/icons';
import { colors } from '../theme/colors';
import { TitleBarComponent, type TitleBarProps } from './TitleBarComponent';

interface AddTitleBarProps extends TitleBarProps {
  /** The name of the plus sign for screen readers. */
  addLabel: string;
  /** Without it there is no plus sign. */
  onAdd?: () => void;
}

/** The title bar of a list, with an icon that adds an item opposite the one that leaves the page. */
export const AddTitleBar = ({ addLabel, onAdd, ...bar }: AddTitleBarProps) => (
  <View>
    <TitleBarComponent {...bar} />
    {onAdd && (
      <Touchable
        aria-label={addLabel}
        style={[styles.add, bar.iconPlace === 'left' ? styles.right : styles.left]}
        onPress={onAdd}
      >
        <IconComponent name="plus" size={18} color={colors.blue} />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  add: { position: 'absolute', bottom: 0, width: 48, height: 45, alignItems: 'center', justifyContent: 'center' },
  right: { right: 0 },
  left: { left: 0 },
});
