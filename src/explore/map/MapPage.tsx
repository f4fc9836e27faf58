/*
 * Stacks the map and its controls on one page. Later siblings are drawn over earlier ones, so
 * MapScreen has to stay first or it would cover the buttons and cards.
 */
import { StyleSheet, View } from 'react-native';
import { AR } from './AR';
import { AgentsCarousel } from './agents/AgentsCarousel';
import { CurrentLocationFAB } from './CurrentLocationFAB';
import { Carousel } from './carousel/Carousel';
import { DrawFAB } from './DrawFAB';
import { MapScreen } from './MapScreen';

export default function MapPage() {
  return (
    <View style={styles.page}>
      <MapScreen />
      <AR />
      <CurrentLocationFAB />
      <DrawFAB />
      <Carousel />
      <AgentsCarousel />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
