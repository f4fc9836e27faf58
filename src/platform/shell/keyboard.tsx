import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, LayoutAnimation, View, type ViewProps } from 'react-native';

const gently = { duration: 200, update: { type: 'linear' } } as const;

function listen(onShow: () => void, onHide: () => void) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', onShow),
    Keyboard.addListener('keyboardDidHide', onHide),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Whether the keyboard is open. Changes of the layout that follow from this are animated for 200 ms. */
export function useIsKeyboardOpen(): boolean {
  const [isOpen, setIsOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const follow = (open: boolean) => () => {
      LayoutAnimation.configureNext(gently);
      setIsOpen(open);
    };
    return listen(follow(true), follow(false));
  }, []);
  return isOpen;
}

/**
 * A view whose content ends above the keyboard. React Native's own `KeyboardAvoidingView` measures from the top of its
 * parent, so it only works if that is at the top of the screen.
 */
export function KeyboardRoom({ style, ...rest }: ViewProps) {
  const view = useRef<View>(null);
  const foot = useRef(0);
  const [covered, setCovered] = useState(0);
  const measure = useCallback(() => {
    // `measure` and the keyboard's metrics start at the top of the screen, `measureInWindow` below the status bar.
    view.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
      // While another screen covers it, its height is 0. `onLayout` isn't called when it is visible again.
      if (height) foot.current = pageY + height;
      const keyboard = Keyboard.metrics();
      setCovered(keyboard ? foot.current - keyboard.screenY : 0);
    });
  }, []);
  useEffect(() => listen(measure, measure), [measure]);
  return <View {...rest} ref={view} onLayout={measure} style={[style, covered > 0 && { paddingBottom: covered }]} />;
}
