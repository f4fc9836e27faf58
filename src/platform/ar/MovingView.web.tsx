/*
 * Moves a view by writing to its element's style through the `ref` handle, so that a sensor
 * reading causes no React render.
 */
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { Movable, MovingViewProps } from './MovingView';

export type { Movable, MovingViewProps };

/** With `willChange`, the browser can move the view without painting it again. */
const unplaced = { display: 'none', willChange: 'transform' } as const;

export function MovingView({ ref, style, children }: MovingViewProps) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    move(to) {
      // On the web, the ref of a `View` holds the DOM element itself, hence the cast.
      const { style } = view.current as unknown as HTMLElement;
      // `flex` is the normal display of a `View`; `block` would change its layout.
      style.display = to ? 'flex' : 'none';
      if (to) style.transform = `translate(${to.x}px, ${to.y}px) rotate(${to.roll}rad)`;
    },
  }));
  return (
    <View ref={view} style={[style, unplaced]}>
      {children}
    </View>
  );
}
