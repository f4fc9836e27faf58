import { StyleSheet, View } from 'react-native';
import { AgentsCarousel } from './AgentsCarousel';
import { AR } from './AR';
import { Carousel } from './Carousel';
import { CurrentLocationFAB } from './CurrentLocationFAB';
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
