/*
 * Lays items side by side in a `SnapScroller` and keeps track of which one is in the middle. Two
 * numberings meet here: callers use an index in `items`, while the scroller uses a position in
 * `places`, where repeated keys are left out. `placeOf` turns the first into the second, and
 * `places[position].index` turns it back. During a swipe `passing` follows the middle and decides
 * what is rendered; `rest` reports the item only once the scroller has settled.
 */
import { type ReactNode, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ErrorBoundary } from '../loading/ErrorBoundary';
import type { CarouselProps } from './Carousel.types';
import { uniqueItems } from './keys';
import { SnapScroller } from './SnapScroller';
import type { SnapScrollerCommands } from './SnapScroller.types';

/** Calls `renderItem` inside the error boundary, so that its exceptions are caught there. */
const Item = ({ render }: { render: () => ReactNode }) => render();

/** Items side by side, one of which always comes to rest in the middle. Only those near it are rendered. */
export function Carousel<T>({
  ref,
  items,
  keyOf,
  renderItem,
  width,
  itemWidth = width,
  index,
  initialIndex = 0,
  inactiveScale = 1,
  isRightToLeft = false,
  onSnap,
  onNearEnd,
  nearEnd = 2,
  isScrollEnabled = true,
  hasMomentum,
  label,
  style,
}: CarouselProps<T>) {
  const scroller = useRef<SnapScrollerCommands>(null);
  const { places, placeOf } = useMemo(() => uniqueItems(items, keyOf), [items, keyOf]);

  // `passing` is state because it changes what is rendered; `resting` is a ref, as it only serves
  // to tell a new resting place from the old one.
  const [passing, setPassing] = useState(placeOf[index ?? initialIndex] ?? 0);
  const resting = useRef(passing);

  // Made anew at each render, so it uses the current `placeOf`. An index without a place leads to
  // the first item.
  useImperativeHandle(ref, () => ({ goTo: (wanted) => scroller.current?.goTo(placeOf[wanted] ?? 0, true) }));

  const wanted = index === undefined ? undefined : placeOf[index];
  useEffect(() => {
    // After a swipe the caller usually passes the snapped index back as `index`. It equals
    // `resting` by then, so no second jump follows.
    if (wanted === undefined || wanted === resting.current) return;
    // Has to be set before `goTo`: a jump without animation calls `onRest` at once, and `rest`
    // would otherwise report the caller's own change through `onSnap`.
    resting.current = wanted;
    setPassing(wanted);
    scroller.current?.goTo(wanted, false);
  }, [wanted]);

  const askedAt = useRef(0);
  // With 10 places and `nearEnd` 2 this holds from position 8 on, since 10 - 1 - 2 = 7.
  const isNearEnd = passing > places.length - 1 - nearEnd;
  useEffect(() => {
    if (!isNearEnd) askedAt.current = 0;
    else if (places.length && askedAt.current !== places.length) {
      // The length is remembered so that further renders near the end don't ask again. Moving away
      // from the end resets it to 0.
      askedAt.current = places.length;
      onNearEnd?.();
    }
  }, [isNearEnd, places.length, onNearEnd]);

  const rest = (position: number) => {
    if (position === resting.current || !places[position]) return;
    resting.current = position;
    setPassing(position);
    onSnap?.(places[position].index);
  };

  // For a width of 360 and items of 260 this is ceil(0.69) + 1 = 2: the middle item and two on
  // each side are rendered.
  const reach = Math.ceil(width / itemWidth / 2) + 1;
  return (
    <SnapScroller
      ref={scroller}
      width={width}
      itemWidth={itemWidth}
      initialPosition={passing}
      isRightToLeft={isRightToLeft}
      isScrollEnabled={isScrollEnabled}
      hasMomentum={hasMomentum}
      label={label}
      style={style}
      onPass={setPassing}
      onRest={rest}
    >
      {places.map(({ key, item, index: place }, position) => {
        // The null still gets a slot of full width in `SnapScroller`, so the offsets of the other
        // items don't shift.
        if (Math.abs(position - passing) > reach) return null;
        const isCurrent = position === passing;
        return (
          // Not collapsable: without a transform, the view would be flattened, which detaches its card each time.
          <View
            key={key}
            collapsable={false}
            style={[styles.item, !isCurrent && { transform: [{ scale: inactiveScale }] }]}
          >
            <ErrorBoundary data={item}>
              <Item render={() => renderItem(item, place, isCurrent)} />
            </ErrorBoundary>
          </View>
        );
      })}
    </SnapScroller>
  );
}

// Transitions work only in a browser, and do nothing on phones.
const gently = { transitionProperty: 'transform', transitionDuration: '200ms' } as ViewStyle;

const styles = StyleSheet.create({ item: { flex: 1, ...gently } });
