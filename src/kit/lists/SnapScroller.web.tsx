import { type CSSProperties, type KeyboardEvent, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { clamp } from '../../core/clamp';
import { useLatest } from '../../platform/useLatest';
import { followSwipes } from './followSwipes.web';
import type { SnapScrollerProps } from './SnapScroller.types';

const steps: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/** A swipe of this many points moves on to the next item, however wide the items are. */
const TURN = 30;
/** With momentum, the row moves on as far as the finger would have moved in this many milliseconds. */
const GLIDE = 200;
/** Other wheel events within this time are ignored, since one turn of a wheel sends many. */
const WHEEL_PAUSE = 250;

/** Whether the wheel over this element can scroll a page around it. */
function standsInScrollingPage(element: Element): boolean {
  for (let outer: Element | null = element; outer; outer = outer.parentElement) {
    const canScroll = /auto|scroll/.test(getComputedStyle(outer).overflowY);
    if (canScroll && outer.scrollHeight > outer.clientHeight + 1) return true;
  }
  return false;
}

/**
 * Doesn't use the browser's scrolling, which ignores a swipe while it snaps. Here each swipe counts at once, from the
 * item that the previous swipe has chosen, even while the row is still moving there.
 */
export function SnapScroller({
  ref,
  width,
  itemWidth,
  initialPosition,
  isRightToLeft,
  isScrollEnabled,
  hasMomentum,
  label,
  style,
  onPass,
  onRest,
  children,
}: SnapScrollerProps) {
  const frame = useRef<HTMLDivElement>(null);
  const row = useRef<HTMLDivElement>(null);
  const position = useRef(initialPosition);
  const way = isRightToLeft ? -1 : 1;
  const last = Math.max(0, children.length - 1);
  const within = (place: number) => clamp(0, place, last);

  /** `place` may be between two items. */
  const show = (place: number, isAnimated: boolean) => {
    if (!row.current) return;
    row.current.style.transition = isAnimated ? 'transform 250ms ease-out' : 'none';
    row.current.style.transform = `translateX(${-way * place * itemWidth}px)`;
  };
  const goTo = (place: number, isAnimated: boolean) => {
    position.current = within(place);
    show(position.current, isAnimated);
    onPass(position.current);
    onRest(position.current);
  };
  useImperativeHandle(ref, () => ({ goTo }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row that only grows glides on undisturbed
  useLayoutEffect(() => show(position.current, false), [itemWidth, way]);
  useLayoutEffect(() => {
    if (children.length && position.current > last) goTo(last, false);
  });

  /** Where the row was when the swipe began, which may be in the middle of an animation. */
  const grabbed = useRef(0);
  const placesOf = (distance: number) => (-way * distance) / itemWidth;
  const grab = useLatest(() => {
    grabbed.current = placesOf(new DOMMatrix(getComputedStyle(row.current!).transform).e);
  });
  const drag = useLatest((distance: number) => {
    const place = within(grabbed.current + placesOf(distance));
    show(place, false);
    onPass(Math.round(place));
  });
  const drop = useLatest((distance: number, speed: number) => {
    const places = placesOf(distance + (hasMomentum ? speed * GLIDE : 0));
    const isTurn = Math.abs(distance) >= Math.min(TURN, itemWidth / 3);
    goTo(position.current + (isTurn ? Math.sign(places) * Math.max(1, Math.round(Math.abs(places))) : 0), true);
  });

  const lastWheel = useRef(Number.NEGATIVE_INFINITY);
  const wheel = useLatest((event: WheelEvent) => {
    const isSideways = Math.abs(event.deltaX) >= Math.abs(event.deltaY);
    if (event.ctrlKey || (!isSideways && standsInScrollingPage(event.target as Element))) return;
    event.preventDefault();
    if (event.timeStamp - lastWheel.current < WHEEL_PAUSE) return;
    lastWheel.current = event.timeStamp;
    goTo(position.current + Math.sign(isSideways ? way * event.deltaX : event.deltaY), true);
  });

  useEffect(() => {
    if (!isScrollEnabled) return;
    const element = frame.current!;
    const turn = (event: WheelEvent) => wheel.current(event);
    element.addEventListener('wheel', turn, { passive: false });
    const stop = followSwipes(element, {
      onStart: () => grab.current(),
      onMove: (by) => drag.current(by),
      onEnd: (by, speed) => drop.current(by, speed),
    });
    return () => {
      stop();
      element.removeEventListener('wheel', turn);
    };
  }, [isScrollEnabled, wheel, grab, drag, drop]);

  const press = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step || event.target !== event.currentTarget || !isScrollEnabled) return;
    event.preventDefault();
    goTo(position.current + step * way, true);
  };

  return (
    <View style={[{ width }, style]}>
      {/* biome-ignore lint/a11y/useSemanticElements: a carousel is no form */}
      <div
        ref={frame}
        role="group"
        aria-label={label}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: arrow keys move it
        tabIndex={0}
        onKeyDown={press}
        style={{ ...frameStyle, direction: isRightToLeft ? 'rtl' : 'ltr' }}
      >
        <div ref={row} style={{ ...rowStyle, paddingInlineStart: (width - itemWidth) / 2 }}>
          {children.map((child, index) => (
            <div key={index} style={{ ...placeStyle, width: itemWidth }}>
              <View style={styles.item}>{child}</View>
            </div>
          ))}
        </div>
      </div>
    </View>
  );
}

const frameStyle: CSSProperties = {
  display: 'flex',
  height: '100%',
  overflow: 'clip',
  touchAction: 'pan-y pinch-zoom',
  outlineOffset: -2,
};
const rowStyle: CSSProperties = { display: 'flex', flexShrink: 0, willChange: 'transform' };
const placeStyle: CSSProperties = { display: 'flex', flexShrink: 0, direction: 'ltr' };

const styles = StyleSheet.create({ item: { flex: 1 } });
