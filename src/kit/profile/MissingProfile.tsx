import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { InterfaceDictionary } from '../../reference/dictionary';
import { Header } from '../layout/Header';
import { ListLoader, ListNotice } from '../lists/ListNotice';

/** Stands in the place of a profile whose record has not come: a loader, or after a failure a way to try again. */
export function MissingProfile({ onRetry }: { onRetry?: () => void }) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBarLook content="dark" />
      <Header onPressClose={() => dispatch(createNavigationGoBack())} />
      <View style={styles.notice}>
        {onRetry ? <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={onRetry} /> : <ListLoader />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, notice: { flex: 1, justifyContent: 'center' } });
