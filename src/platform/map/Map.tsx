/*
 * Draws a native map that takes camera commands through its ref and reports its moves as regions.
 * The first layout with a size gives the start camera, and the native map is mounted once that
 * camera and the style are both there. Commands go through `show`, which tells `reports` about the
 * target before the native camera starts to move. Camera events come back through `reports`, whose
 * callbacks turn the compass, update the scale and call the handlers in the props. Those callbacks
 * are made once, so they read the props through `latest`.
 */
import {
  type CameraRef,
  type MapRef,
  Camera as NativeCamera,
  Map as NativeMap,
  type PressEvent,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useLatest } from '../useLatest';
import { Compass } from './Compass';
import { DrawSurface } from './DrawSurface';
import { LayerHost } from './layers/LayerHost';
import { type PressTarget, pressedAt } from './layers/presses';
import { MoveReports } from './moveReports';
import { ScaleBar } from './ScaleBar';
import { GROUND, mapStyle } from './style';
import type { MapProps } from './types';
import { useNativeStyle } from './useNativeStyle';
import { type Camera, cameraFor, cameraForPoints, MAX_ZOOM, MIN_ZOOM, pointAt, regionFor, type Size } from './viewport';

/**
 * The library gives a centre as longitude, then latitude: [51.4, 35.7] becomes longitude 51.4 and
 * latitude 35.7.
 */
const cameraOf = ({ center, zoom, bearing }: Pick<ViewState, 'center' | 'zoom' | 'bearing'>): Camera => ({
  longitude: center[0],
  latitude: center[1],
  zoom,
  bearing,
});

/** `pitch` is set too, since a base style may have a default pitch. */
const viewOf = ({ longitude, latitude, zoom, bearing }: Camera) => ({
  center: [longitude, latitude] as [number, number],
  zoom,
  bearing,
  pitch: 0,
});

/** Doesn't use `getViewState`, which also computes the bounds and fails if the map has no size, as when covered. */
async function locate(map: MapRef) {
  // The three values are asked for together. If one call fails, the whole result is rejected.
  const [center, zoom, bearing] = await Promise.all([map.getCenter(), map.getZoom(), map.getBearing()]);
  return cameraOf({ center, zoom, bearing });
}

export function MapView(props: MapProps) {
  const { ref, initialRegion, style, styleUrl = mapStyle(), isMovable = true, isDrawMode = false, children } = props;
  const latest = useLatest(props);
  const nativeMap = useRef<MapRef>(null);
  const nativeCamera = useRef<CameraRef>(null);
  const [start, setStart] = useState<ReturnType<typeof viewOf>>();
  // Kept from the first render, so a new `initialRegion` doesn't change where the map starts.
  const [first] = useState(initialRegion);
  // An animated value turns the compass without rendering this component again.
  const [bearing] = useState(() => new Animated.Value(0));
  const [scaleCamera, setScaleCamera] = useState<Camera>();
  const [reports] = useState(
    () =>
      new MoveReports(
        {
          onMove: (camera, area) => {
            bearing.setValue(camera.bearing);
            // This is state, so setting it renders the map again on a move. Without a scale that
            // would be wasted work.
            if (latest.current.showsScale) setScaleCamera(camera);
            latest.current.onRegionChange?.(regionFor(camera, area));
          },
          onRest: (camera, area) => latest.current.onRegionChangeComplete?.(regionFor(camera, area)),
        },
        () => locate(nativeMap.current!),
      ),
  );

  useEffect(() => () => reports.stop(), [reports]);

  // The native camera ignores commands until the style has loaded. The last one is kept until then.
  const isReady = useRef(false);
  // A function is kept instead of a camera, because the zoom that fits a region depends on the
  // view's size, which may still change. Of two commands before the style has loaded, the second
  // replaces the first.
  const waiting = useRef<(area: Size) => Camera>(undefined);
  const show = (lookAt: (area: Size) => Camera, duration: number) => {
    if (!isReady.current) {
      waiting.current = lookAt;
      return;
    }
    const target = lookAt(reports.size);
    reports.sent(target, duration);
    nativeCamera.current?.easeTo({ ...viewOf(target), duration });
  };
  // When the base layer replaces the plain background, the map restores the other layers in no fixed order. So they are
  // mounted again.
  const [styleChanges, setStyleChanges] = useState(0);
  // Runs each time a style has finished loading. The first time opens the map; later ones just
  // change the key of the `LayerHost`, which mounts its layers anew.
  const open = () => {
    if (isReady.current) return setStyleChanges((count) => count + 1);
    // Must be set before `show` is called below, or the waiting command would be stored again
    // instead of sent.
    isReady.current = true;
    if (waiting.current) show(waiting.current, 0);
    latest.current.onReady?.();
  };
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, duration = 500) => show((area) => cameraFor(region, area), duration),
    fitToPoints: (points, { padding = 0 } = {}) => {
      // No points give no area to fit, so the camera stays where it is.
      if (points.length) show((area) => cameraForPoints(points, area, padding), 500);
    },
  }));

  const [pressTargets] = useState(() => new Set<PressTarget>());
  const press = async ({ point, lngLat: [longitude, latitude] }: PressEvent) => {
    try {
      // The answer comes later. `onPress` is therefore read from `latest` afterwards, so that a
      // handler replaced in the meantime isn't called.
      const pressLayer = await pressedAt(nativeMap.current!, [...pressTargets], point);
      if (pressLayer) pressLayer();
      else latest.current.onPress?.({ longitude, latitude });
    } catch (error) {
      // A map that was unmounted in the meantime rejects these calls.
      if (nativeMap.current) console.warn(error);
    }
  };

  const nativeStyle = useNativeStyle(styleUrl);
  const isFree = isMovable && !isDrawMode;
  return (
    <View
      style={[styles.map, style]}
      onLayout={({ nativeEvent: { layout } }) => {
        // A covered view can be laid out with no size. Skipping that keeps the last usable size
        // for later commands.
        if (!layout.width || !layout.height) return;
        reports.place((area) => cameraFor(first, area), layout);
        // The camera is read after `place` has received the layout. Later layouts leave `start`
        // alone, as it is just the initial view of the native camera.
        if (!start) setStart(viewOf(reports.camera));
      }}
    >
      {start && nativeStyle ? (
        <NativeMap
          ref={nativeMap}
          mapStyle={nativeStyle}
          androidView={props.isClipped ? 'texture' : 'surface'}
          dragPan={isFree}
          touchZoom={isFree}
          doubleTapZoom={isFree}
          doubleTapHoldZoom={isFree}
          touchRotate={isFree && !!props.isRotatable}
          touchPitch={false}
          attribution={false}
          logo={false}
          compass={false}
          scaleBar={false}
          onDidFinishLoadingStyle={open}
          onPress={({ nativeEvent }) => press(nativeEvent)}
          onRegionWillChange={({ nativeEvent }) => {
            reports.began();
            // Moves that come from a command, such as `animateToRegion`, don't count as a drag.
            if (nativeEvent.userInteraction) latest.current.onDrag?.();
          }}
          onRegionIsChanging={({ nativeEvent }) => reports.moved(cameraOf(nativeEvent))}
          onRegionDidChange={({ nativeEvent }) => reports.ended(cameraOf(nativeEvent), nativeEvent.userInteraction)}
        >
          <NativeCamera ref={nativeCamera} initialViewState={start} minZoom={MIN_ZOOM} maxZoom={MAX_ZOOM} />
          <LayerHost key={styleChanges} pressTargets={pressTargets}>
            {children}
          </LayerHost>
        </NativeMap>
      ) : null}
      {start && props.showsScale ? <ScaleBar camera={scaleCamera ?? reports.camera} /> : null}
      {props.showsCompass ? (
        <Compass bearing={bearing} onPress={() => show(() => ({ ...reports.camera, bearing: 0 }), 300)} />
      ) : null}
      {isDrawMode ? (
        <DrawSurface pointAt={(x, y) => pointAt(reports.camera, reports.size, x, y)} onDraw={props.onDraw} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: GROUND },
});
