import { type ComponentRef, useImperativeHandle, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { ScrollView } from './ScrollView';
import type { SnapScrollerProps } from './SnapScroller.types';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

// A mirrored row in a mirrored list begins at the right and grows to the left without moving what is there.
const mirrored = { transform: [{ scaleX: -1 }] };
// A scroll view grows and shrinks unless told otherwise, and for Yoga even a 0 there would beat the caller's `flex`.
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
  // Android scrolls to this prop whenever it changes, also under the finger.
  const [contentOffset] = useState({ x: initialPosition * itemWidth, y: 0 });
  const passed = useRef(initialPosition);
  /** Where it rests or has been sent; nowhere from the finger's first move until the glide's end. */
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

  // Android scrolls before new places are mounted, and stays beyond the end when places are removed: go there again.
  const keepPlace = () => {
    if (goal.current !== null && children.length) goTo(Math.min(goal.current, children.length - 1), false);
  };
  const rest = (event: ScrollEvent) => {
    // A glide also ends when a finger catches it.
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
      // An interval is cut to whole pixels, and would fall further behind with each place.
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
