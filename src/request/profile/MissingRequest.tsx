/*
 * Centres the connection error text in the free space of its parent and hands the optional retry
 * on to the notice.
 */
import { StyleSheet, View } from 'react-native';
import { ListNotice } from '../../kit/lists/ListNotice';
import { InterfaceDictionary } from '../../reference/dictionary';

/** Stands where a request could not be fetched. */
export const MissingRequest = ({ onRetry }: { onRetry?: () => void }) => (
  <View style={styles.notice}>
    <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({ notice: { flex: 1, justifyContent: 'center' } });
