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

/** Whether the keyboard covers a part of the screen. What is laid out anew by it moves there in 200 ms. */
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
 * A view whose content ends where the keyboard begins. React Native's own counts from the top of its parent, and so
 * only fits what begins at the top of the screen.
 */
export function KeyboardRoom({ style, ...rest }: ViewProps) {
  const view = useRef<View>(null);
  const foot = useRef(0);
  const [covered, setCovered] = useState(0);
  const measure = useCallback(() => {
    // Both count from the top of the screen, where `measureInWindow` would count from under the status bar.
    view.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
      // Under another screen it measures as nothing, and no `onLayout` tells it that it is back.
      if (height) foot.current = pageY + height;
      const keyboard = Keyboard.metrics();
      setCovered(keyboard ? foot.current - keyboard.screenY : 0);
    });
  }, []);
  useEffect(() => listen(measure, measure), [measure]);
  return <View {...rest} ref={view} onLayout={measure} style={[style, covered > 0 && { paddingBottom: covered }]} />;
}
