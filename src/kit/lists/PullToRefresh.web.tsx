/*
 * Adds pulling to refresh in a browser by listening to touches on the frame around the list. A
 * touch that begins with everything at its top sets `start`, moves turn the distance into
 * `pulled`, and letting go after the full way calls `onRefresh`. The list gets no control of its
 * own; the ring is drawn over it.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { clamp } from '../../core/clamp';
import { useLatest } from '../../platform/useLatest';
import { colors } from '../theme/colors';
import type { PullToRefreshProps } from './PullToRefresh';

/**
 * In pixels after halving, so the finger has to travel 140.
 */
const ENOUGH = 70;

/** Whether every element between the touched one and the list's frame is scrolled to its top. */
function isAtTop(from: EventTarget | null, frame: HTMLElement): boolean {
  // Scrollers nested inside the list count too: if one of them is scrolled down, the pull is meant
  // for it.
  for (let element = from as HTMLElement | null; element && element !== frame; element = element.parentElement) {
    if (element.scrollTop > 0) return false;
  }
  return true;
}

export function PullToRefresh({ onRefresh, isRefreshing, style, children }: PullToRefreshProps) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // Read only when the finger leaves, so a new `onRefresh` at each render doesn't attach the
  // listeners again.
  const refresh = useLatest(onRefresh);
  // During a refresh the listeners are removed, so another pull cannot start a second one.
  const canRefresh = Boolean(onRefresh) && !isRefreshing;

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    if (!canRefresh) return;
    let start: number | undefined;
    let way = 0;
    const touch = ({ target, touches }: TouchEvent) => {
      // A second finger ends the pull, because `start` becomes undefined.
      start = touches.length === 1 && isAtTop(target, element) ? touches[0].clientY : undefined;
      way = 0;
    };
    const move = ({ touches }: TouchEvent) => {
      if (start === undefined) return;
      // A finger moved down by 100 gives 50; moved above its start it gives 0, and beyond 140 it
      // stays at 70.
      way = clamp(0, (touches[0].clientY - start) / 2, ENOUGH);
      setPulled(way);
    };
    const leave = () => {
      // Uses `way`, not `pulled`: the effect doesn't run again for each move, so its closure would
      // hold an old state.
      if (start !== undefined && way >= ENOUGH) refresh.current?.();
      start = undefined;
      setPulled(0);
    };
    const listeners = { touchstart: touch, touchmove: move, touchend: leave, touchcancel: leave };
    // Passive listeners cannot block scrolling, so the browser needn't wait for them.
    for (const [type, listener] of Object.entries(listeners))
      element.addEventListener(type, listener as EventListener, { passive: true });
    return () => {
      for (const [type, listener] of Object.entries(listeners))
        element.removeEventListener(type, listener as EventListener);
    };
  }, [canRefresh, refresh]);

  // Halfway, at 35, the ring is at -10 with opacity 0.5, partly above the frame, which clips it.
  // While refreshing it stays at 25, fully opaque.
  const shown = isRefreshing ? ENOUGH : pulled;
  return (
    <View ref={frame} style={[styles.frame, style ?? styles.full]}>
      {children(undefined)}
      {shown > 5 && onRefresh ? (
        <View style={[styles.ring, { top: shown - 45, opacity: shown / ENOUGH }]}>
          <ActivityIndicator color={colors.blue} animating={isRefreshing} hidesWhenStopped={false} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  full: { flex: 1 },
  ring: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: colors.white,
    boxShadow: '0 2px 6px #0000002e',
    pointerEvents: 'none',
  },
});
