import { useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, LayoutAnimation, type ViewProps } from 'react-native';

const gently = { duration: 200, update: { type: 'linear' } } as const;

/** Whether the keyboard covers a part of the screen. What is laid out anew by it moves there in 200 ms. */
export function useIsKeyboardOpen(): boolean {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const follow = (open: boolean) => () => {
      LayoutAnimation.configureNext(gently);
      setIsOpen(open);
    };
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', follow(true)),
      Keyboard.addListener('keyboardDidHide', follow(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isOpen;
}

/** A view that ends where the keyboard begins. */
export const KeyboardRoom = (props: ViewProps) => <KeyboardAvoidingView {...props} behavior="padding" />;
