import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Header } from '../../kit/layout/Header';
import { ListNotice } from '../../kit/lists/ListNotice';
import { advertisementShowRequest } from '../requests';

/** Stands where there is no home to show any more, such as the user's own after signing out. */
export function MissingAdvertisement({ id }: { id: number | null }) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Header onPressClose={() => dispatch(createNavigationGoBack())} />
      <View style={styles.notice}>
        <ListNotice
          text="آگهی مورد نظر یافت نشد."
          onRetry={id === null ? undefined : () => dispatch(advertisementShowRequest(id, false))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, notice: { flex: 1, justifyContent: 'center' } });
