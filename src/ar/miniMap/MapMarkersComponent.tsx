/*
 * Puts a dot on the small map for each placed record of the kind on show. The records come
 * straight from the search results, so a dot doesn't wait for the picture of its card. Homes go
 * through the type filter and take the colour of their type, while agencies are all shown in red.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/theme/colors';
import { MapMarker } from '../../platform/map/MapMarker';
import type { GeoPoint } from '../../reference/places/geo';
import { convertPointFromGeoJSON } from '../../reference/places/geometry';
import { useAr, useGeneration } from '../generation';
import { colorOfType, passes, placed, useTypeFilter } from '../surroundings';

/** A view for each dot is fast enough: there is at most one page of results, and the map never moves. */
function Dot({ coordinates, color }: { coordinates: GeoPoint['coordinates']; color: string }) {
  // The middle of the dot, not its lower edge, marks the place.
  return (
    <MapMarker point={convertPointFromGeoJSON(coordinates)} anchor="center">
      <View style={[styles.dot, { backgroundColor: color }]} />
    </MapMarker>
  );
}

function AdvertisementsMarkersComponent() {
  // Names the field of the type that the stored filter holds. Comparing another field with the
  // filter would match the wrong values.
  const { filterKey } = useGeneration();
  const filter = useTypeFilter();
  return placed(useAr((ar) => ar.advertisements.data))
    .filter(({ item }) => passes(filter, item.advertisement_type[filterKey]))
    .map(({ item, coordinates }) => (
      <Dot key={item.id} coordinates={coordinates} color={colorOfType(item.advertisement_type)} />
    ));
}

function AgenciesMarkersComponent() {
  return placed(useAr((ar) => ar.agencies.data)).map(({ item, coordinates }) => (
    <Dot key={item.id} coordinates={coordinates} color={colors.red} />
  ));
}

export function MapMarkersComponent() {
  // Any mode other than 'advertisements' shows the agencies, so a third mode would need a branch
  // of its own.
  const mode = useAr((ar) => ar.status.mode);
  return mode === 'advertisements' ? <AdvertisementsMarkersComponent /> : <AgenciesMarkersComponent />;
}

const styles = StyleSheet.create({
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1, borderColor: colors.white },
});
