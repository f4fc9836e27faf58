import { StyleSheet, View } from 'react-native';
import { routes } from '../reference/explorePaths';
import { ExploreShellComponent } from './ExploreShellComponent';
import { TabHistoryProvider } from './history';

/** The search tab. It opens on the map each time it is chosen. */
export default function ViewAdvertisements() {
  return (
    <TabHistoryProvider start={routes.main_tabs.explore.map._}>
      <View style={styles.tab}>
        <ExploreShellComponent />
      </View>
    </TabHistoryProvider>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
