/*
 * Exercises the map in two samples: one with 5000 generated marks that switch between pins and
 * price texts as the zoom changes, and one with single markers, shapes and freehand drawing. Marks
 * are computed from their ids, so they come out the same on each run. Map events flow into local
 * state, and small texts below the maps show what arrived. Buttons move the first map through its
 * commands and toggle drawing on the second.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MarkLayer } from '../../platform/map/layers/MarkLayer';
import { UserLocation } from '../../platform/map/layers/UserLocation';
import { MapView } from '../../platform/map/Map';
import type { MapCommands, MapMark } from '../../platform/map/types';
import type { MapPoint, MapRegion } from '../../reference/places/geo';
import { getZoomLevel } from '../../reference/places/geometry';
import { Marker } from '../map/Marker';
import { DrawingOverlayComponent, Polygon } from '../map/Polygon';
import { type PinMode, pinImages, pinName } from '../map/pins';
import { TextMarker } from '../map/TextMarker';
import { Text } from '../text/SizedText';
import { colors, getColorByAdvertisementType } from '../theme/colors';
import { Sample, Trials, Try } from './Sample';

/**
 * The starting view of both maps, the centre for generated places and the zoom assumed before the
 * first map has reported a region. The places spread 0.1 degrees to each side of it, far beyond
 * this view, so "fit" has to zoom out.
 */
const tehran: MapRegion = { latitude: 35.7219, longitude: 51.4056, latitudeDelta: 0.04, longitudeDelta: 0.026 };
const types = ['sale', 'rent', 'construction_contribution'];
/**
 * The order matters: the marks sample picks from this array by position.
 */
const modes: PinMode[] = ['normal', 'seen', 'active'];

/** Places spread evenly, the same each time. */
const places = Array.from({ length: 5000 }, (_, id) => ({
  id,
  latitude: tehran.latitude + (((id * 0.618034) % 1) - 0.5) * 0.2,
  longitude: tehran.longitude + (((id * 0.7548777) % 1) - 0.5) * 0.2,
}));

/**
 * Offsets in degrees from the centre, east first, although `MapPoint` lists latitude first.
 * `at(-0.008, 0.004)` is latitude 35.7259, longitude 51.3976.
 */
const at = (east: number, north: number): MapPoint => ({
  latitude: tehran.latitude + north,
  longitude: tehran.longitude + east,
});

function MarksSample() {
  // Null until the map is mounted, hence the optional calls in the buttons.
  const map = useRef<MapCommands>(null);
  // Gets one entry for each finished region change. The last one decides the zoom, and the length
  // is shown below the map.
  const [rests, setRests] = useState<MapRegion[]>([]);
  const [pressed, setPressed] = useState('');
  // Reduces the region to a yes or no, so that the marks depend on crossing level 16 and not on
  // every movement.
  const hasPrices = getZoomLevel(rests.at(-1) ?? tehran) >= 16;
  // Panning within the same side of the threshold reuses this array. Without the memo, each
  // finished movement or press would build 5000 new marks.
  const marks = useMemo(
    () =>
      places.map(({ id, ...point }): MapMark => {
        const type = types[id % 3];
        // The test for 17 comes first and wins: id 85 is divisible by both 17 and 5 and becomes
        // active, id 10 is seen, id 1 is normal.
        const mode = modes[id % 17 === 0 ? 2 : id % 5 === 0 ? 1 : 0];
        const color = getColorByAdvertisementType({ title: type });
        // A mark has either a text with a colour or an image name, never both. Rents share one
        // fixed text, while id 12, a sale, shows 5 (2 + 12 % 9). Every seventh id is special,
        // which shows in its pin but not in its text.
        const look = hasPrices
          ? { text: type === 'rent' ? 'رهن 500 میلیون\nاجاره 10 میلیون' : `${2 + (id % 9)} میلیارد`, color }
          : { image: pinName({ type, mode, isSpecial: id % 7 === 0 }) };
        return { id, point, look, rank: mode === 'active' ? 1 : 0 };
      }),
    [hasPrices],
  );
  return (
    <Sample name="MarkLayer, 5000">
      <View style={styles.map}>
        <MapView
          ref={map}
          initialRegion={tehran}
          showsScale
          onPress={() => setPressed('map')}
          onRegionChangeComplete={(region) => setRests((before) => [...before, region])}
        >
          <MarkLayer marks={marks} images={pinImages} onPress={(id) => setPressed(`mark ${id}`)} />
          <UserLocation />
        </MapView>
      </View>
      <Trials>
        <Try name="home" onPress={() => map.current?.animateToRegion(tehran)} />
        <Try
          name="prices"
          onPress={() => map.current?.animateToRegion({ ...tehran, latitudeDelta: 0.008, longitudeDelta: 0.005 })}
        />
        <Try name="fit" onPress={() => map.current?.fitToPoints(places, { padding: 20 })} />
        <Text.Small testID="map-state">{`rests ${rests.length}, pressed ${pressed}`}</Text.Small>
      </Trials>
    </Sample>
  );
}

function OverlaysSample() {
  const [isDrawMode, setDrawMode] = useState(false);
  // Points and the done flag arrive together and are stored together, so the overlay can't get new
  // points with an old flag. Leaving draw mode removes the overlay but keeps this value, so the
  // count stays visible.
  const [drawn, setDrawn] = useState({ points: [] as MapPoint[], isDone: false });
  // A press on a shape replaces the text, while a press on the map appends to it. If the map's
  // handler also runs after the polygon's, the text reads "polygon map".
  const [pressed, setPressed] = useState('');
  return (
    <Sample name="Marker, TextMarker, Polygon, DrawingOverlayComponent">
      <View style={styles.map}>
        <MapView
          initialRegion={tehran}
          isDrawMode={isDrawMode}
          onDraw={(points, isDone) => setDrawn({ points, isDone })}
          onPress={() => setPressed((before) => `${before} map`)}
        >
          <Polygon
            drawCoordinates={[at(-0.008, 0.004), at(0.002, 0.007), at(0.006, 0.002), at(-0.004, 0.001)]}
            onPress={() => setPressed('polygon')}
          />
          <Polygon
            drawCoordinates={[at(-0.009, -0.004), at(0.009, -0.003)]}
            isPolyline
            onPress={() => setPressed('line')}
          />
          <Marker coordinates={at(-0.005, -0.001)} type="presale" onPress={() => setPressed('pin')} />
          <Marker coordinates={at(0, -0.001)} type="rent" isSpecial mode="seen" />
          <Marker coordinates={at(0.005, -0.001)} type="construction_contribution" mode="active" />
          <TextMarker
            coordinates={at(0, 0.004)}
            type={{ title: 'rent' }}
            text={<Text.Small color={colors.white}>{'رهن 500 میلیون\nاجاره 10 میلیون'}</Text.Small>}
            onPress={() => setPressed('bubble')}
          />
          {isDrawMode ? (
            <DrawingOverlayComponent
              drawCoordinates={drawn.points}
              isResponderGrant={!drawn.isDone}
              isResponderRelease={drawn.isDone}
            />
          ) : null}
        </MapView>
      </View>
      <Trials>
        <Try name="draw" onPress={() => setDrawMode(!isDrawMode)} />
        <Text.Small testID="overlay-state">{`pressed ${pressed}, drawn ${drawn.points.length}`}</Text.Small>
      </Trials>
    </Sample>
  );
}

export function MapSamples() {
  return (
    <>
      <MarksSample />
      <OverlaysSample />
    </>
  );
}

/**
 * A map has no content height of its own to rely on, so the surrounding box sets it for both
 * samples.
 */
const styles = StyleSheet.create({
  map: { height: 520 },
});
