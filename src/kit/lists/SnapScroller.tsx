import { type ComponentRef, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { ScrollView } from './ScrollView';
import type { SnapScrollerProps } from './SnapScroller.types';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

// From right to left, the list and each item are mirrored: the list then grows to the left without moving its items.
const mirrored = { transform: [{ scaleX: -1 }] };
// A scroll view has `flexGrow` and `flexShrink` by default. Even set to 0, they would override the caller's `flex`.
const unflexed = { flexGrow: undefined, flexShrink: undefined };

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
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Kept constant, since Android scrolls there whenever this prop changes, even during a swipe.
  const [contentOffset] = useState({ x: initialPosition * itemWidth, y: 0 });
  const passed = useRef(initialPosition);
  /** Where it rests, or where `goTo` has sent it. Null from the start of a swipe until it has come to rest. */
  const goal = useRef<number | null>(initialPosition);
  const isDragged = useRef(false);
  const positionIn = ({ nativeEvent }: ScrollEvent) => Math.round(nativeEvent.contentOffset.x / itemWidth);

  const goTo = (position: number, isAnimated: boolean) => {
    goal.current = position;
    isDragged.current = false;
    scroller.current?.scrollTo({ x: position * itemWidth, animated: isAnimated });
    if (!isAnimated) onRest(position);
  };
  useImperativeHandle(ref, () => ({ goTo }));

  // Android may have scrolled before new items were mounted, or be beyond the end after items were removed.
  const keepPlace = () => {
    if (goal.current !== null && children.length) goTo(Math.min(goal.current, children.length - 1), false);
  };
  const rest = (event: ScrollEvent) => {
    // The momentum also ends when the user touches the moving list. Then it hasn't come to rest.
    if (isDragged.current) return;
    goal.current = positionIn(event);
    onRest(goal.current);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      accessibilityLabel={label}
      showsHorizontalScrollIndicator={false}
      scrollEnabled={isScrollEnabled}
      // Not `snapToInterval`: it is cut to whole pixels, and the error would grow with each item.
      snapToOffsets={children.map((_, position) => position * itemWidth)}
      disableIntervalMomentum={!hasMomentum}
      decelerationRate="fast"
      contentOffset={contentOffset}
      scrollEventThrottle={16}
      onScroll={(event) => {
        const position = positionIn(event);
        if (position !== passed.current) onPass(position);
        passed.current = position;
      }}
      onScrollBeginDrag={() => {
        goal.current = null;
        isDragged.current = true;
      }}
      onScrollEndDrag={() => {
        isDragged.current = false;
      }}
      onMomentumScrollEnd={rest}
      onContentSizeChange={keepPlace}
      style={[unflexed, { width }, isRightToLeft && mirrored, style]}
      contentContainerStyle={{ paddingHorizontal: (width - itemWidth) / 2 }}
    >
      {children.map((child, position) => (
        <View key={position} style={[{ width: itemWidth }, isRightToLeft && mirrored]}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
}
