import { useImperativeHandle, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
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
  const scroller = useRef<ScrollView>(null);
  const passed = useRef(initialPosition);
  const positionIn = ({ nativeEvent }: ScrollEvent) => Math.round(nativeEvent.contentOffset.x / itemWidth);
  const rest = (event: ScrollEvent) => onRest(positionIn(event));

  useImperativeHandle(ref, () => ({
    goTo: (position, isAnimated) => {
      scroller.current?.scrollTo({ x: position * itemWidth, animated: isAnimated });
      if (!isAnimated) onRest(position);
    },
  }));

  return (
    <ScrollView
      ref={scroller}
      horizontal
      accessibilityLabel={label}
      showsHorizontalScrollIndicator={false}
      scrollEnabled={isScrollEnabled}
      snapToInterval={itemWidth}
      disableIntervalMomentum={!hasMomentum}
      decelerationRate="fast"
      contentOffset={{ x: initialPosition * itemWidth, y: 0 }}
      scrollEventThrottle={16}
      onScroll={(event) => {
        const position = positionIn(event);
        if (position !== passed.current) onPass(position);
        passed.current = position;
      }}
      onMomentumScrollEnd={rest}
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
