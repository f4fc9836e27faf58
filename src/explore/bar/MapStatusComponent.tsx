import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../core/store';
import { colors } from '../../kit/colors';
import { Text } from '../../kit/Text';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';
import { mapStatus } from './mapStatus';

/** Tells under the bar what the map shows. */
export function MapStatusComponent() {
  const { pathname } = useTabHistory();
  const text = useAppSelector(mapStatus);
  if (pathname !== routes.main_tabs.explore.map._) return null;
  return (
    <View pointerEvents="none" aria-live="polite" style={styles.place}>
      <View style={[styles.pill, text?.includes('\n') && styles.high]}>
        {text === null ? (
          <ActivityIndicator size={16} color={colors.blue} aria-label="در حال بارگذاری" style={styles.loading} />
        ) : (
          <Text.Small fontWeight="bold" color="#0B7FC0" style={styles.text}>
            {text}
          </Text.Small>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 55, left: 0, right: 0, alignItems: 'center' },
  pill: {
    height: 24,
    minWidth: 140,
    borderRadius: 24,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    // It lies over markers of every colour.
    backgroundColor: '#FFFFFFEB',
    boxShadow: '0 1px 4px #00000026',
  },
  high: { height: 48 },
  loading: { width: 120, height: 20 },
  text: { margin: 0, fontSize: 11, lineHeight: 18 },
});
