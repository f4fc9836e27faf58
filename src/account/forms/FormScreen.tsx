/*
 * Frames an account form: a title bar that goes back, scrolling content, and a button at the foot.
 * The screen holds no input of its own; the fields come as children and the caller's `onSubmit`
 * does the work. The fetching flag of the account state drives both the button and the loader.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation';
import { useAppDispatch, useAppSelector } from '../../core/store';
import { BottomActionButtonComponent } from '../../kit/BottomActionButtonComponent';
import { colors } from '../../kit/colors';
import { FullScreenLoaderComponent } from '../../kit/Indicator';
import { TitleBarComponent } from '../../kit/TitleBarComponent';
import { PersianTextRegularComponent } from '../../kit/texts';
import { KeyboardRoom } from '../../platform/keyboard';
import { StatusBarLook } from '../../platform/statusBar';

interface FormScreenProps
  extends Pick<ComponentProps<typeof TitleBarComponent>, 'iconName' | 'iconPlace' | 'iconLabel'> {
  title: string;
  /** What the form is about to change, on a band above the fields. */
  current?: string | null;
  buttonText: string;
  onSubmit: () => void;
  children: ReactNode;
}

/** The account's forms with a title bar: fields, and a button across the foot that stays above the keyboard. */
export function FormScreen({ title, current, buttonText, onSubmit, children, ...icon }: FormScreenProps) {
  const dispatch = useAppDispatch();
  // Fills an empty strip under the button, which keeps the button off the system's bottom edge.
  const { bottom } = useSafeAreaInsets();
  // Disables the button while any account call runs, not just one from this form, so a second
  // press cannot send again.
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  // `!!current` turns an empty string into false, as React Native does not accept a bare string
  // outside a text. With `handled`, a tap on a control inside works at once while the keyboard is
  // open, instead of only closing it.
  return (
    <KeyboardRoom style={styles.screen}>
      <StatusBarLook content="dark" />
      <TitleBarComponent {...icon} titleText={title} onIconClicked={() => dispatch(createNavigationGoBack())} />
      <ScrollView keyboardShouldPersistTaps="handled">
        {!!current && <PersianTextRegularComponent style={styles.current}>{current}</PersianTextRegularComponent>}
        {children}
      </ScrollView>
      <BottomActionButtonComponent text={buttonText} isEnable={!isFetching} onPress={onSubmit} />
      <View style={{ height: bottom }} />
      <FullScreenLoaderComponent isVisible={isFetching} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  current: {
    paddingVertical: 14,
    paddingHorizontal: 20,
    marginBottom: 8,
    fontSize: 14,
    textAlign: 'center',
    color: colors.dark,
    backgroundColor: '#F4F6FA',
  },
});
