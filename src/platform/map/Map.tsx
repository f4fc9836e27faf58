import {
  type CameraRef,
  Camera as NativeCamera,
  Map as NativeMap,
  UserLocation,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DrawSurface } from './DrawSurface';
import { MoveReports } from './moveReports';
import { GROUND, mapStyle } from './style';
import type { MapProps } from './types';
import { useNativeStyle } from './useNativeStyle';
import { type Camera, cameraFor, cameraForPoints, MAX_ZOOM, MIN_ZOOM, pointAt, regionFor, type Size } from './viewport';

const cameraOf = ({ center: [longitude, latitude], zoom }: ViewState): Camera => ({ longitude, latitude, zoom });

export function MapView(props: MapProps) {
  const { ref, initialRegion, style, styleUrl = mapStyle(), isMovable = true, isDrawMode = false, children } = props;
  const latest = useRef(props);
  latest.current = props;
  const native = useRef<CameraRef>(null);
  const [isPlaced, setPlaced] = useState(false);
  const [first] = useState(initialRegion);
  const [reports] = useState(
    () => new MoveReports((camera, area) => latest.current.onRegionChangeComplete?.(regionFor(camera, area))),
  );

  useEffect(() => () => reports.stop(), [reports]);

  const show = (lookAt: (area: Size) => Camera, wanted: number) =>
    reports.whenPlaced(() => {
      const duration = native.current ? wanted : 0;
      const target = lookAt(reports.size);
      reports.sent(target, duration);
      native.current?.easeTo({ center: [target.longitude, target.latitude], zoom: target.zoom, duration });
    });
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, duration = 500) => show((area) => cameraFor(region, area), duration),
    fitToPoints: (points, { padding = 0, isAnimated = true } = {}) => {
      if (points.length) show((area) => cameraForPoints(points, area, padding), isAnimated ? 500 : 0);
    },
  }));

  const nativeStyle = useNativeStyle(styleUrl);
  const isFree = isMovable && !isDrawMode;
  // Only the first render of the native camera reads it.
  const start = reports.camera;
  return (
    <View
      style={[styles.map, style]}
      onLayout={({ nativeEvent: { layout } }) => {
        if (!layout.width || !layout.height) return;
        reports.place((area) => cameraFor(first, area), layout);
        setPlaced(true);
      }}
    >
      {isPlaced && nativeStyle ? (
        <NativeMap
          mapStyle={nativeStyle}
          androidView={props.isClipped ? 'texture' : 'surface'}
          dragPan={isFree}
          touchZoom={isFree}
          doubleTapZoom={isFree}
          doubleTapHoldZoom={isFree}
          touchRotate={false}
          touchPitch={false}
          attribution={false}
          logo={false}
          compass={false}
          scaleBar={props.showsScale ?? false}
          onDidFinishLoadingMap={() => latest.current.onReady?.()}
          onPress={({ nativeEvent: { lngLat } }) =>
            latest.current.onPress?.({ longitude: lngLat[0], latitude: lngLat[1] })
          }
          onRegionWillChange={({ nativeEvent }) => nativeEvent.userInteraction && latest.current.onDrag?.()}
          onRegionIsChanging={({ nativeEvent }) => {
            reports.moved(cameraOf(nativeEvent));
            latest.current.onRegionChange?.(regionFor(cameraOf(nativeEvent), reports.size));
          }}
          onRegionDidChange={({ nativeEvent }) => reports.ended(cameraOf(nativeEvent), nativeEvent.userInteraction)}
        >
          <NativeCamera
            ref={native}
            initialViewState={{ center: [start.longitude, start.latitude], zoom: start.zoom }}
            minZoom={MIN_ZOOM}
            maxZoom={MAX_ZOOM}
          />
          {children}
          {props.showsUserLocation ? <UserLocation /> : null}
        </NativeMap>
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
