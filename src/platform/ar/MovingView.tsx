import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Placement } from './projection';

export interface Movable {
  /** Shifts the view from where it is laid out and turns it about its middle. Null hides it. */
  move: (placement: Placement | null) => void;
}

export interface MovingViewProps {
  ref: Ref<Movable>;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A view that follows the sensors: a move renders neither its parent nor its children. Hidden until the first. */
export function MovingView({ ref, style, children }: MovingViewProps): ReactNode {
  // State rather than native props: all views that one reading moves then share one commit.
  const [to, move] = useState<Placement | null>(null);
  useImperativeHandle(ref, () => ({ move }), []);
  const place: ViewStyle = to
    ? { transform: [{ translateX: to.x }, { translateY: to.y }, { rotate: `${to.roll.toFixed(4)}rad` }] }
    : { display: 'none' };
  return <View style={[style, place]}>{children}</View>;
}
