import {
  type CSSProperties,
  type KeyboardEvent,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { dragWithMouse } from './dragWithMouse.web';
import type { SnapScrollerProps } from './SnapScroller.types';

const steps: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

/** Whether a wheel over this element would move a page that it stands in. */
function standsInScrollingPage(element: HTMLElement): boolean {
  for (let outer = element.parentElement; outer; outer = outer.parentElement) {
    const canScroll = /auto|scroll/.test(getComputedStyle(outer).overflowY);
    if (canScroll && outer.scrollHeight > outer.clientHeight + 1) return true;
  }
  return false;
}

export function SnapScroller({
  ref,
  width,
  itemWidth,
  initialPosition,
  isRightToLeft,
  isScrollEnabled,
  label,
  style,
  onPass,
  onRest,
  children,
}: SnapScrollerProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const passed = useRef(initialPosition);
  const way = isRightToLeft ? -1 : 1;
  // A row that grows to the left while it glides would glide on by what was added: it grows when it rests.
  const [count, setCount] = useState(children.length);
  const isGliding = useRef(false);
  useLayoutEffect(() => {
    if (!isGliding.current) setCount(children.length);
  }, [children.length]);

  // A list from right to left begins at 0 and counts down.
  const position = () => Math.round(Math.abs(scroller.current!.scrollLeft) / itemWidth);
  const goTo = (target: number, isAnimated: boolean) => {
    const left = way * Math.max(0, Math.min(count - 1, target)) * itemWidth;
    scroller.current?.scrollTo({ left, behavior: isAnimated ? 'smooth' : 'instant' });
  };
  const rest = () => {
    isGliding.current = false;
    setCount(children.length);
    onRest(position());
  };
  const latest = useRef({ goTo, rest, position });
  latest.current = { goTo, rest, position };

  useImperativeHandle(ref, () => ({ goTo: (...way) => latest.current.goTo(...way) }), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first place is taken from outside
  useLayoutEffect(() => goTo(initialPosition, false), []);

  useEffect(() => {
    const element = scroller.current!;
    const end = () => {
      // The end of a glide, too, may be told after the row has gone.
      if (scroller.current) latest.current.rest();
    };
    let isWheelBusy = false;
    const wheel = (event: WheelEvent) => {
      if (Math.abs(event.deltaX) >= Math.abs(event.deltaY) || event.ctrlKey || standsInScrollingPage(element)) return;
      event.preventDefault();
      if (isWheelBusy) return;
      isWheelBusy = true;
      setTimeout(() => {
        isWheelBusy = false;
      }, 250);
      latest.current.goTo(latest.current.position() + Math.sign(event.deltaY), true);
    };
    element.addEventListener('scrollend', end);
    element.addEventListener('wheel', wheel, { passive: false });
    return () => {
      element.removeEventListener('scrollend', end);
      element.removeEventListener('wheel', wheel);
    };
  }, []);

  useEffect(
    () => (isScrollEnabled ? dragWithMouse(scroller.current!, itemWidth) : undefined),
    [isScrollEnabled, itemWidth],
  );

  const press = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step || event.target !== event.currentTarget || !isScrollEnabled) return;
    event.preventDefault();
    goTo(position() + step * way, true);
  };

  const side = (width - itemWidth) / 2;
  return (
    <View style={[{ width }, style]}>
      {/* biome-ignore lint/a11y/useSemanticElements: a carousel is no form */}
      <div
        ref={scroller}
        role="group"
        aria-label={label}
        // biome-ignore lint/a11y/noNoninteractiveTabindex: arrow keys move it
        tabIndex={0}
        onKeyDown={press}
        onScroll={() => {
          // The last move may be told after the row has gone.
          if (!scroller.current) return;
          isGliding.current = true;
          const now = position();
          if (now !== passed.current) onPass(now);
          passed.current = now;
        }}
        style={{
          ...scrolling,
          overflowX: isScrollEnabled ? 'auto' : 'hidden',
          direction: isRightToLeft ? 'rtl' : 'ltr',
        }}
      >
        {children.slice(0, count).map((child, index) => (
          <div
            key={index}
            style={{
              ...place,
              width: itemWidth,
              [isRightToLeft ? 'marginRight' : 'marginLeft']: index ? 0 : side,
              [isRightToLeft ? 'marginLeft' : 'marginRight']: index === count - 1 ? side : 0,
            }}
          >
            <View style={styles.item}>{child}</View>
          </div>
        ))}
      </div>
    </View>
  );
}

const scrolling: CSSProperties = {
  display: 'flex',
  height: '100%',
  overflowY: 'hidden',
  overscrollBehaviorX: 'contain',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
  outlineOffset: -2,
};

const place: CSSProperties = {
  display: 'flex',
  flexShrink: 0,
  direction: 'ltr',
  scrollSnapAlign: 'center',
  scrollSnapStop: 'always',
};

const styles = StyleSheet.create({ item: { flex: 1 } });
