/*
 * Shows a map in the browser by handing a page element to a `BrowserMap`, which does the drawing
 * and the camera work. One effect makes that object after the first render, and its callbacks tell
 * this component when the map can take layers or can't be drawn at all. The children and the scale
 * are rendered only after that, since they get the map from the context. Commands from the ref go
 * straight to the `BrowserMap`, which queues them while its element has no size.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useLatest } from '../useLatest';
import { BrowserMap } from './browser/browserMap.web';
import { MapContext } from './browser/mapContext.web';
import { ScaleBar } from './browser/ScaleBar.web';
import { Compass } from './Compass';
import { DrawSurface } from './DrawSurface';
import { GROUND, MAP_FONT, mapStyle } from './style';
import type { MapProps } from './types';
import { cameraFor, cameraForPoints } from './viewport';

export function MapView(props: MapProps) {
  const { ref, initialRegion, style, styleUrl = mapStyle(), isMovable = true, isDrawMode = false, children } = props;
  const { isRotatable = false } = props;
  const host = useRef<HTMLDivElement>(null);
  const latest = useLatest(props);
  const browserMap = useRef<BrowserMap>(undefined);
  const [drawn, setDrawn] = useState<BrowserMap>();
  const [isUndrawable, setUndrawable] = useState(false);
  const [bearing] = useState(() => new Animated.Value(0));

  // Only the initial region and style are used.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a map is made once
  useEffect(() => {
    // The events are passed as a function and looked up when something happens, so a map made once
    // still calls the current handlers. `map` can be used in the callback below because the stage
    // is reported after the constructor has returned.
    const map = new BrowserMap(
      host.current!,
      initialRegion,
      styleUrl,
      () => ({ ...latest.current, onTurn: (degrees) => bearing.setValue(degrees) }),
      () => setDrawn(map),
      () => setUndrawable(true),
    );
    browserMap.current = map;
    return () => {
      // If React runs the effect again, as strict mode does, the layers must not be rendered with
      // the removed map.
      setDrawn(undefined);
      map.remove();
    };
  }, []);

  // Stands after the effect that makes the map, because effects run in order and this one needs
  // `browserMap.current` on the first render.
  useEffect(
    () => browserMap.current?.setMovable(isMovable && !isDrawMode, isRotatable),
    [isMovable, isDrawMode, isRotatable],
  );

  // The handle is made once. It looks up the map at each call, so it also reaches one that was
  // made later.
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, duration = 500) =>
        browserMap.current?.show((size) => cameraFor(region, size), duration),
      fitToPoints: (points, { padding = 0 } = {}) => {
        // As on the phone, an empty list moves nothing.
        if (points.length) browserMap.current?.show((size) => cameraForPoints(points, size, padding), 500);
      },
    }),
    [],
  );

  return (
    <View style={[styles.map, style]}>
      <div ref={host} style={fill} />
      {drawn ? (
        <MapContext value={drawn}>
          {children}
          {props.showsScale ? <ScaleBar /> : null}
        </MapContext>
      ) : null}
      {drawn && props.showsCompass ? <Compass bearing={bearing} onPress={() => drawn.turnNorth()} /> : null}
      {isUndrawable ? (
        <Text role="alert" style={styles.notice}>
          {UNDRAWABLE}
        </Text>
      ) : null}
      {isDrawMode ? <DrawSurface pointAt={(x, y) => browserMap.current?.pointAt(x, y)} onDraw={props.onDraw} /> : null}
    </View>
  );
}

const UNDRAWABLE = 'این مرورگر نمی‌تواند نقشه را نشان دهد. آن را به‌روز کنید یا مرورگر دیگری را امتحان کنید.';

const fill = { position: 'absolute', inset: 0, overflow: 'hidden' } as const;

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', justifyContent: 'center', backgroundColor: GROUND },
  notice: {
    alignSelf: 'center',
    maxWidth: 300,
    padding: 20,
    textAlign: 'center',
    fontFamily: MAP_FONT,
    fontSize: 14,
    lineHeight: 26,
    color: '#6E7688',
  },
});
