import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { Button } from '../buttons/Button';
import { Text } from '../text/SizedText';

interface HeaderProps extends ViewProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  onPressClose?: () => void;
  children?: ReactNode;
}

/** The top bar of a page with a cross instead of a back arrow: the title and the cross are at the right. */
export function Header({ text = '', textStyle, onPressClose, style, children, ...rest }: HeaderProps) {
  return (
    <View {...rest} style={[styles.header, style]}>
      <Text.Normal style={textStyle}>{text}</Text.Normal>
      {children}
      <Button.IconButton onPress={onPressClose} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 37,
    marginTop: 8,
    marginHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  close: { position: 'absolute', right: 5 },
});
