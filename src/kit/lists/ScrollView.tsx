import type { ComponentProps, Ref } from 'react';
import { ScrollView as PlainScrollView } from 'react-native';

type ScrollViewProps = ComponentProps<typeof PlainScrollView> & { ref?: Ref<PlainScrollView> };

/**
 * The app's scroller. React Native's own spends a tap on closing the keyboard, even one on a button of a dialog that is
 * rendered inside it.
 */
export const ScrollView = (props: ScrollViewProps) => (
  <PlainScrollView keyboardShouldPersistTaps="handled" {...props} />
);
