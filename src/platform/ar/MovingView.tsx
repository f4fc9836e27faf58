import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Placement } from './projection';

export interface Movable {
  /** Moves the view relative to its place in the layout, and rotates it about its middle. Null hides it. */
  move: (placement: Placement | null) => void;
}

export interface MovingViewProps {
  ref: Ref<Movable>;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A view that follows the sensors. A move renders neither its parent nor its children. Hidden until the first move. */
export function MovingView({ ref, style, children }: MovingViewProps): ReactNode {
  // State rather than native props, so that all views that a sensor reading moves are updated in one commit.
  const [to, move] = useState<Placement | null>(null);
  useImperativeHandle(ref, () => ({ move }), []);
  const place: ViewStyle = to
    ? { transform: [{ translateX: to.x }, { translateY: to.y }, { rotate: `${to.roll.toFixed(4)}rad` }] }
    : { display: 'none' };
  return <View style={[style, place]}>{children}</View>;
}
