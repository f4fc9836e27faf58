import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Header } from './Header';

/** A screen with nothing to show but a notice or a loader in its middle, and a cross that closes it. */
export function NoticePage({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <Header onPressClose={() => dispatch(createNavigationGoBack())} />
      <View style={styles.notice}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, notice: { flex: 1, justifyContent: 'center' } });
