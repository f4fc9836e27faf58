import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, type View } from 'react-native';
import { atRest, type Place, type Size, type Zoom, zoomByTap, zoomTo } from './zoom';

const DOUBLE_TAP_MS = 300;
const TAP_SLOP = 10;

interface Fingers {
  middle: Place;
  /** How far they are apart; 1 for a single finger, which moves but does not zoom. */
  apart: number;
  count: number;
}

/** Two fingers zoom, one moves what is zoomed, two taps zoom in and out. The picture moves without a re-render. */
export function useZoom(onZoomed: (isZoomed: boolean) => void) {
  const frame = useRef<View>(null);
  const [moving] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  const now = useRef({
    zoom: atRest,
    fingers: null as Fingers | null,
    /** The frame's middle on the screen. */
    centre: { x: 0, y: 0 },
    size: { width: 1, height: 1 } as Size,
    tap: { at: 0, x: 0, y: 0 },
    hasMoved: false,
  }).current;

  const show = (zoom: Zoom, isAnimated = false) => {
    if (zoom.scale > 1 !== now.zoom.scale > 1) onZoomed(zoom.scale > 1);
    now.zoom = zoom;
    for (const part of ['scale', 'x', 'y'] as const) {
      if (isAnimated) {
        Animated.timing(moving[part], { toValue: zoom[part], duration: 180, useNativeDriver: false }).start();
      } else moving[part].setValue(zoom[part]);
    }
  };

  const read = ({ nativeEvent: { touches } }: GestureResponderEvent): Fingers => {
    const [one, other = one] = touches;
    return {
      middle: {
        x: (one.pageX + other.pageX) / 2 - now.centre.x,
        y: (one.pageY + other.pageY) / 2 - now.centre.y,
      },
      apart: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) || 1,
      count: Math.min(touches.length, 2),
    };
  };

  const move = (event: GestureResponderEvent) => {
    const fingers = read(event);
    const before = now.fingers;
    now.fingers = fingers;
    // A finger that comes or goes moves the middle, not the picture.
    if (before?.count !== fingers.count) return;
    const way = Math.hypot(fingers.middle.x - now.tap.x, fingers.middle.y - now.tap.y);
    if (fingers.count === 2 || way > TAP_SLOP) now.hasMoved = true;
    if (fingers.count === 2 || now.zoom.scale > 1) {
      show(zoomTo(now.zoom, fingers.apart / before.apart, before.middle, fingers.middle, now.size));
    }
  };

  const start = (event: GestureResponderEvent) => {
    frame.current?.measureInWindow((x, y, width, height) => {
      now.centre = { x: x + width / 2, y: y + height / 2 };
      now.size = { width, height };
    });
    now.fingers = read(event);
  };

  const release = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const place = { x: pageX - now.centre.x, y: pageY - now.centre.y };
    now.fingers = null;
    if (now.hasMoved) {
      now.hasMoved = false;
      now.tap.at = 0;
      return;
    }
    const isSecond = Date.now() - now.tap.at < DOUBLE_TAP_MS;
    now.tap = { at: isSecond ? 0 : Date.now(), ...place };
    if (isSecond) show(zoomByTap(now.zoom, place, now.size), true);
  };

  const isHeld = (event: GestureResponderEvent) => now.zoom.scale > 1 || event.nativeEvent.touches.length > 1;

  return {
    frame,
    style: { transform: [{ translateX: moving.x }, { translateY: moving.y }, { scale: moving.scale }] },
    reset: () => show(atRest),
    handlers: {
      onStartShouldSetResponder: () => true,
      onMoveShouldSetResponderCapture: isHeld,
      // The gallery may turn the page with a single finger.
      onResponderTerminationRequest: (event: GestureResponderEvent) => !isHeld(event),
      onResponderGrant: start,
      onResponderMove: move,
      onResponderRelease: release,
      onResponderTerminate: () => {
        now.fingers = null;
        now.hasMoved = false;
      },
    },
  };
}
