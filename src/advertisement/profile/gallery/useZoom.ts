import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, Platform, type View } from 'react-native';
import { atRest, type Place, type Size, type Zoom, zoomByTap, zoomTo } from './zoom';

const DOUBLE_TAP_MS = 300;
const TAP_SLOP = 10;

interface Fingers {
  middle: Place;
  /** How far they are apart; 1 for a single finger, which moves but does not zoom. */
  apart: number;
  count: number;
}

/** Android's `measureInWindow` counts from under the status bar, and a browser's `measure` ignores transforms. */
function measureAsTouches(view: View, report: (x: number, y: number, width: number, height: number) => void) {
  if (Platform.OS === 'web') view.measureInWindow(report);
  else view.measure((_x, _y, width, height, pageX, pageY) => report(pageX, pageY, width, height));
}

/**
 * Two fingers zoom the picture, one finger moves it while it is zoomed, and a double tap zooms in or out. None of it
 * renders again. `onHold` tells when the gallery must not scroll: while the picture is zoomed, and from the second
 * finger on until all are lifted. Otherwise Android's scroller takes the touch as soon as a finger moves sideways.
 */
export function useZoom(onHold: (isHeld: boolean) => void) {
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
    /** Where on the screen the first finger came down. */
    down: { x: 0, y: 0 },
    tappedAt: 0,
    hasMoved: false,
    isPinching: false,
    isHeld: false,
  }).current;

  const tellHold = () => {
    const isHeld = now.isPinching || now.zoom.scale > 1;
    if (isHeld !== now.isHeld) onHold(isHeld);
    now.isHeld = isHeld;
  };

  const show = (zoom: Zoom, isAnimated = false) => {
    now.zoom = zoom;
    tellHold();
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
    // Adding or lifting a finger changes the middle, but must not move the picture.
    if (before?.count !== fingers.count) return;
    const way = Math.hypot(event.nativeEvent.pageX - now.down.x, event.nativeEvent.pageY - now.down.y);
    if (fingers.count === 2 || way > TAP_SLOP) now.hasMoved = true;
    if (fingers.count === 2 || now.zoom.scale > 1) {
      show(zoomTo(now.zoom, fingers.apart / before.apart, before.middle, fingers.middle, now.size));
    }
  };

  const start = (event: GestureResponderEvent) => {
    measureAsTouches(frame.current!, (x, y, width, height) => {
      now.centre = { x: x + width / 2, y: y + height / 2 };
      now.size = { width, height };
    });
    now.fingers = read(event);
    now.down = { x: event.nativeEvent.pageX, y: event.nativeEvent.pageY };
  };

  const addFinger = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    now.isPinching ||= touches.length > 1;
    tellHold();
  };

  const end = () => {
    now.fingers = null;
    now.hasMoved = false;
    now.isPinching = false;
    tellHold();
  };

  const release = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const place = { x: pageX - now.centre.x, y: pageY - now.centre.y };
    const isTap = !now.hasMoved;
    const isSecond = isTap && Date.now() - now.tappedAt < DOUBLE_TAP_MS;
    now.tappedAt = isTap && !isSecond ? Date.now() : 0;
    if (isSecond) show(zoomByTap(now.zoom, place, now.size), true);
    end();
  };

  const isHeld = (event: GestureResponderEvent) => now.isHeld || event.nativeEvent.touches.length > 1;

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
      onResponderStart: addFinger,
      onResponderMove: move,
      onResponderRelease: release,
      onResponderTerminate: end,
    },
  };
}
