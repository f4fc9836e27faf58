import type { ComponentProps, Ref } from 'react';
import { ScrollView as PlainScrollView } from 'react-native';

type ScrollViewProps = ComponentProps<typeof PlainScrollView> & { ref?: Ref<PlainScrollView> };

/**
 * The scroll view of the app. In React Native's own, the first tap while the keyboard is open only closes the keyboard,
 * even a tap on a button of a dialog that is rendered inside it.
 */
export const ScrollView = (props: ScrollViewProps) => (
  <PlainScrollView keyboardShouldPersistTaps="handled" {...props} />
);
