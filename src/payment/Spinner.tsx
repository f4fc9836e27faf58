import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '../kit/theme/colors';

/** Fills the place of content that is still loading. */
export const Spinner = ({ color = colors.dark }: { color?: string }) => (
  <ActivityIndicator size="large" color={color} accessibilityLabel="در حال بارگذاری" style={styles.spinner} />
);

const styles = StyleSheet.create({ spinner: { flex: 1 } });
