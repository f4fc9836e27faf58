import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SnapScrollerCommands {
  goTo(position: number, isAnimated: boolean): void;
}

/** A row of items of the same width, one of which always comes to rest in the middle. */
export interface SnapScrollerProps {
  ref?: Ref<SnapScrollerCommands>;
  width: number;
  itemWidth: number;
  /** Only the first value is used. */
  initialPosition: number;
  isRightToLeft: boolean;
  isScrollEnabled: boolean;
  hasMomentum?: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Called when another item is nearest to the middle. */
  onPass: (position: number) => void;
  onRest: (position: number) => void;
  /** One element for each item. */
  children: ReactNode[];
}
