/*
 * Draws a still map with a pin on the home, the reachable area and, where one applies, the name of
 * a traffic zone. The map first opens close around the home. Once it is ready, an effect moves the
 * camera to fit the area, and does so again when another area arrives. The parent sets the size,
 * as this component has no height of its own.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Marker } from '../../../kit/map/Marker';
import { OwnPositionDot } from '../../../kit/map/OwnPositionDot';
import { PersianTextMediumComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { MapView } from '../../../platform/map/Map';
import type { MapCommands } from '../../../platform/map/types';
import type { GeoPoint } from '../../../reference/places/geo';
import { convertMapPointFormatFromGeoJSON } from '../../../reference/places/geometry';
import type { Region } from '../../../reference/places/region';
import type { WalkScore } from '../../types';
import { outlinesOf } from './outlines';
import { WalkScorePolygonComponent } from './WalkScorePolygonComponent';

/**
 * A region with another value, or no region at all, gets no label.
 */
const trafficZones: Partial<Record<string, string>> = {
  CONGESTION_ZONE: 'طرح ترافیک',
  EVEN_OR_ODD_ZONE: 'طرح زوج و فرد',
};

interface WalkScoreMapProps {
  location: GeoPoint;
  region: Region | null;
  advertisementType: string;
  area: WalkScore | null;
  onReady: () => void;
}

/** A map of the home and the area within its reach. It can't be moved, so that touches scroll the page. */
export default function WalkScoreMap({ location, region, advertisementType, area, onReady }: WalkScoreMapProps) {
  const map = useRef<MapCommands>(null);
  const [isReady, setIsReady] = useState(false);
  // Keeps the same object between renders. The effect below depends on it, and a new one each time
  // would move the camera on every render.
  const point = useMemo(() => convertMapPointFormatFromGeoJSON(location.coordinates), [location]);
  // Memoized for the same reason, since outlinesOf builds a new array on each call. A null area
  // gives an empty one.
  const outlines = useMemo(() => outlinesOf(area?.bounds_polygon), [area]);

  useEffect(() => {
    // Camera commands wait for the map to report that it is ready; the state change then runs this
    // effect again.
    if (!isReady) return;
    // The points of all parts are joined, so an area in several pieces fits as a whole. Without
    // outlines the camera goes to the home, with a span of 0.04 by 0.026 degrees, twice the
    // initial 0.02 by 0.013.
    if (outlines.length) map.current?.fitToPoints(outlines.flat());
    else map.current?.animateToRegion({ ...point, latitudeDelta: 0.04, longitudeDelta: 0.026 });
  }, [isReady, outlines, point]);

  const zone = trafficZones[region?.official_traffic_area ?? ''];
  return (
    <>
      <MapView
        ref={map}
        initialRegion={{ ...point, latitudeDelta: 0.02, longitudeDelta: 0.013 }}
        isMovable={false}
        showsScale
        onReady={() => {
          // Ready is told twice: the state here releases the camera effect, and the callback lets
          // the parent send the fact along with later requests.
          setIsReady(true);
          onReady();
        }}
      >
        <WalkScorePolygonComponent outlines={outlines} />
        <Marker coordinates={point} type={pinType(advertisementType)} />
        <OwnPositionDot />
      </MapView>
      <View style={styles.cover} />
      {zone && <PersianTextMediumComponent style={styles.zone}>{zone}</PersianTextMediumComponent>}
    </>
  );
}

/** Homes that are neither for sale nor for rent have the pin of a building site. */
const pinType = (type: string) => (['sale', 'presale', 'rent'].includes(type) ? type : 'construction_contribution');

/**
 * The cover is a transparent layer that comes after the map and so lies over it, between the
 * fingers and the map. The zone label comes later still and stays on top.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  zone: {
    position: 'absolute',
    top: 10,
    alignSelf: 'center',
    paddingHorizontal: 12,
    borderRadius: 12,
    fontSize: 12,
    lineHeight: 24,
    color: colors.orange,
    backgroundColor: colors.white,
  },
});
