import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Loader } from '../loading/Loader';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { shadow } from '../theme/shadow';

interface MapStatusPillProps {
  /** Null while the map waits for the server. */
  text: string | null;
  top: number;
  /** For after a failure: the pill is then a button that calls this. */
  onRetry?: () => void;
}

/** Floats over a map, with a text about what the map shows. */
export function MapStatusPill({ text, top, onRetry }: MapStatusPillProps) {
  return (
    <View collapsable={false} pointerEvents="box-none" aria-live="polite" style={[styles.place, { top }]}>
      <Touchable
        disabled={!onRetry}
        role={onRetry ? 'button' : 'none'}
        pointerEvents={onRetry ? 'auto' : 'none'}
        hitSlop={10}
        onPress={onRetry}
        style={[styles.pill, text?.includes('\n') && styles.high]}
      >
        {text === null ? (
          <Loader size={16} color={colors.blue} style={styles.loading} />
        ) : (
          <Text.Small fontWeight="bold" color="#0B7FC0" style={styles.text}>
            {text}
          </Text.Small>
        )}
        {onRetry && <Text.Small style={[styles.text, styles.retry]}>تلاش مجدد</Text.Small>}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  pill: {
    height: 24,
    minWidth: 140,
    borderRadius: 24,
    paddingHorizontal: 14,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    // Nearly opaque, since there may be markers of any colour below it.
    backgroundColor: '#FFFFFFEB',
    ...shadow('0 1px 4px #00000026'),
  },
  high: { height: 48 },
  loading: { width: 120, height: 20 },
  text: { margin: 0, fontSize: 11, lineHeight: 18 },
  retry: { textDecorationLine: 'underline' },
});
