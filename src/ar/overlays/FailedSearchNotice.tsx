import { StyleSheet, View } from 'react-native';
import { ListNotice } from '../../kit/lists/ListNotice';
import { colors } from '../../kit/theme/colors';
import { useAr } from '../generation';
import { problemTexts } from '../problems';

const kinds = ['advertisements', 'agencies'] as const;

/** Says which of the two searches has failed. The view still shows the results of the other. */
export function FailedSearchNotice({ onRetry }: { onRetry: () => void }) {
  const failed = useAr((ar) => kinds.find((kind) => ar[kind].hasFailed));
  if (!failed) return null;
  return (
    <View style={styles.box}>
      <ListNotice text={problemTexts.search[failed]} onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 70, alignSelf: 'center', borderRadius: 4, backgroundColor: colors.white },
});
