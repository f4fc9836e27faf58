import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Loader } from '../loading/Loader';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';

export const TRY_AGAIN = 'تلاش مجدد';

/** The loader that a list shows while its rows are being loaded. */
export function ListLoader() {
  return (
    <View style={styles.notice}>
      <Loader color={colors.blue} size="large" />
    </View>
  );
}

/** A text that a list shows instead of rows. With `onRetry`, it has a button to try again after a failure. */
export function ListNotice({ text, onRetry }: { text: string; onRetry?: () => void }) {
  return (
    <View style={styles.notice}>
      <Text.Normal role={onRetry && 'alert'} style={styles.text}>
        {text}
      </Text.Normal>
      {onRetry ? (
        <Touchable onPress={onRetry} style={styles.retry}>
          <Text.Normal color={colors.white}>{TRY_AGAIN}</Text.Normal>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', padding: 20, gap: 12 },
  text: { lineHeight: 24 },
  retry: {
    minWidth: 120,
    height: 40,
    borderRadius: 20,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.blue,
  },
});
