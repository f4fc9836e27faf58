/*
 * Lays out the map page as a stack: the map lies at the bottom, and the status, AR button, cards,
 * agents and drawing button follow over it. The parts get no search data from here; they read the
 * shared store themselves.
 */
import { StyleSheet, View } from 'react-native';
import { ArButton } from '../../ar/ArButton';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AdvertisementCarouselComponent } from './AdvertisementCarouselComponent';
import { AgentListCarouselComponent } from './AgentListCarouselComponent';
import { CurrentLocationButton } from './CurrentLocationButton';
import { DrawButtonComponent } from './DrawButtonComponent';
import { LoaderComponent } from './LoaderComponent';
import { MapViewComponent } from './MapViewComponent';

export function AdvertisementViewMap() {
  const dispatch = useAppDispatch();
  // True only while drawing is on and nothing has been drawn yet.
  const hasDrawHint = useAppSelector(({ advertisement: { view } }) => view.isDrawMode && view.isDrawPolygonEmpty);
  // Later siblings are painted over earlier ones, so their order matters. The "box-none" layer
  // lets touches beside its buttons through to the map.
  return (
    <View style={styles.page}>
      <MapViewComponent />
      <LoaderComponent />
      <ArButton onOpen={(view) => dispatch(createNavigate(view === 'scene' ? 'Augmented' : 'NativeAugmented'))} />
      <AdvertisementCarouselComponent />
      <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, hasDrawHint && styles.aboveDrawHint]}>
        <AgentListCarouselComponent />
        <CurrentLocationButton />
      </View>
      <DrawButtonComponent />
    </View>
  );
}

/**
 * `bottom: 53` replaces the 0 of `absoluteFill`, which lifts the agents and the position button by
 * 53 while the hint shows.
 */
const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' }, aboveDrawHint: { bottom: 53 } });
