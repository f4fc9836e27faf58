import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tabNames } from '../../core/navigation/routes';
import { useRoute } from '../../core/navigation/screen';
import { useAppSelector } from '../../core/store/store';
import { FIRST_TAB, TabBarComponent } from './TabBarComponent';
import { tabScreenOf } from './tabs';

/** The first screen of the stack: one of four tabs, and the tab bar. */
export function HomeTabs() {
  const { index = 0 } = useRoute<'Home'>();
  const { top } = useSafeAreaInsets();
  // At a cold start the tab bar is about to open another tab. Until then none is rendered, since it would load in vain.
  const isChoosing = useAppSelector((state) => state.values.isFirstLaunch);
  const Screen = tabScreenOf(tabNames[index]);
  // These tabs are drawn as far as the top edge, under the status bar.
  const paddingTop = ['Profile', 'RequestComponent'].includes(tabNames[index]) ? 0 : top;
  return (
    <View style={[styles.home, { paddingTop }]}>
      <View style={styles.tab}>{!isChoosing && <Screen key={tabNames[index]} />}</View>
      <TabBarComponent activeTab={isChoosing ? FIRST_TAB : tabNames[index]} />
    </View>
  );
}

const styles = StyleSheet.create({
  home: { flex: 1 },
  tab: { flex: 1, overflow: 'hidden' },
});
