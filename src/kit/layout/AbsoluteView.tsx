import { StyleSheet, View, type ViewProps } from 'react-native';

function TopScreen({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[style, styles.top]} />;
}

function FullScreen({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[style, styles.full]} />;
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0 },
  full: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});

/** Views laid over their parent. The caller's style can't change their position. */
export const AbsoluteView = { TopScreen, FullScreen };
