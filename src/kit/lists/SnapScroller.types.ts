import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SnapScrollerCommands {
  goTo(position: number, isAnimated: boolean): void;
}

/** Places of one width beside each other, one of which always comes to rest in the middle. */
export interface SnapScrollerProps {
  ref?: Ref<SnapScrollerCommands>;
  width: number;
  itemWidth: number;
  /** Read once. */
  initialPosition: number;
  isRightToLeft: boolean;
  isScrollEnabled: boolean;
  hasMomentum?: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** The place next to the middle has changed. */
  onPass: (position: number) => void;
  onRest: (position: number) => void;
  /** One element for each place. */
  children: ReactNode[];
}
