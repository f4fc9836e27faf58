import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ItemKey } from './keys';

export interface CarouselCommands {
  goTo(index: number): void;
}

export interface CarouselProps<T> {
  ref?: Ref<CarouselCommands>;
  items: readonly T[];
  /** The item's key. Of several items with the same key only the first is rendered. Items without one always are. */
  keyOf: (item: T, index: number) => ItemKey;
  renderItem: (item: T, index: number, isCurrent: boolean) => ReactNode;
  /** The width of the visible part. The current item is in its middle. */
  width: number;
  /** The width of each item, as wide as the carousel by default. */
  itemWidth?: number;
  /** The current item. If it isn't the one in the middle, the carousel jumps to it without animation. */
  index?: number;
  /** The item at the start, for a carousel that keeps its position by itself. */
  initialIndex?: number;
  /** The size of the items beside the current one, 1 by default. */
  inactiveScale?: number;
  /** The first item on the right, the next ones to its left. */
  isRightToLeft?: boolean;
  /** Called when another item has come to rest in the middle, after a swipe or `goTo`. */
  onSnap?: (index: number) => void;
  /** Called when the end is less than `nearEnd` items away, once for each length of the list. */
  onNearEnd?: () => void;
  nearEnd?: number;
  isScrollEnabled?: boolean;
  /** A fast swipe can move on by several items instead of stopping at the next. */
  hasMomentum?: boolean;
  /** The name that a screen reader says. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}
