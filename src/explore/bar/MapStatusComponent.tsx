import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useOnTopAgain } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { useHasBeen } from '../../kit/useHasBeen';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';
import { searchAgain } from '../map/requests';
import { comeNearer, connectionError, mapStatus } from './mapStatus';

/** Tells under the bar what the map shows. */
export function MapStatusComponent() {
  const { pathname } = useTabHistory();
  return pathname === routes.main_tabs.explore.map._ ? <MapStatus /> : null;
}

function MapStatus() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(mapStatus);
  // Until this map has searched, the results are those of the list, of other filters or of an earlier run.
  const hasSearched = useHasBeen(useAppSelector(({ r }) => r.advertisement.api.filter.is_fetching));
  const text = hasSearched || status === comeNearer ? status : null;
  const hasFailed = text === connectionError;
  const retry = () => {
    dispatch(searchAgain());
  };
  // What covered the map may have been the wait for a connection.
  useOnTopAgain(() => hasFailed && retry());

  return (
    <View pointerEvents="box-none" aria-live="polite" style={styles.place}>
      <Touchable
        disabled={!hasFailed}
        role={hasFailed ? 'button' : 'none'}
        pointerEvents={hasFailed ? 'auto' : 'none'}
        hitSlop={10}
        onPress={retry}
        style={[styles.pill, text?.includes('\n') && styles.high]}
      >
        {text === null ? (
          <ActivityIndicator size={16} color={colors.blue} aria-label="در حال بارگذاری" style={styles.loading} />
        ) : (
          <Text.Small fontWeight="bold" color="#0B7FC0" style={styles.text}>
            {text}
          </Text.Small>
        )}
        {hasFailed && <Text.Small style={[styles.text, styles.retry]}>تلاش مجدد</Text.Small>}
      </Touchable>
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
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    // It lies over markers of every colour.
    backgroundColor: '#FFFFFFEB',
    boxShadow: '0 1px 4px #00000026',
  },
  high: { height: 48 },
  loading: { width: 120, height: 20 },
  text: { margin: 0, fontSize: 11, lineHeight: 18 },
  retry: { textDecorationLine: 'underline' },
});
