import { StyleSheet } from 'react-native';
import { Loader } from '../kit/loading/Loader';
import { colors } from '../kit/theme/colors';

/** Fills the place of content that is still loading. */
export const Spinner = ({ color = colors.dark }: { color?: string }) => (
  <Loader size="large" color={color} style={styles.spinner} />
);

const styles = StyleSheet.create({ spinner: { flex: 1 } });
