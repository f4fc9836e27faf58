import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FieldTitle } from './FieldTitle';
import type { Frame } from './frame';

interface FieldFrameProps extends Frame {
  /** Without a title there is no title row, and so no switch either, as in the explore fields. */
  needsTitle?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What all fields share: the side margins and the title row above the control. */
export function FieldFrame({ needsTitle, style, children, ...frame }: FieldFrameProps) {
  const hasRow = needsTitle ? !!frame.title : !!frame.title || frame.isRequired || frame.hasSwitch;
  return (
    <View style={[styles.field, style]}>
      {hasRow && <FieldTitle {...frame} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: 20, marginVertical: 8, gap: 4 },
});
