/*
 * Lays out a form from top to bottom: title bar, scrolling fields, submit button and a spacer. It
 * holds no field values: the caller passes the fields as children and learns of a press through
 * `onSubmit`. The single flag `isFetching` both disables the button and shows the loader, so the
 * two can't disagree.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { BottomActionButtonComponent } from '../buttons/BottomActionButtonComponent';
import { TitleBarComponent } from '../layout/TitleBarComponent';
import { ScrollView } from '../lists/ScrollView';
import { FullScreenLoaderComponent } from '../loading/Indicator';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

export interface FormScreenProps
  extends Pick<ComponentProps<typeof TitleBarComponent>, 'iconName' | 'iconPlace' | 'onIconClicked'> {
  title: string;
  /** The current value that the form changes, shown above the fields. */
  current?: string | null;
  buttonText: string;
  /** Covers the form with a loader while it is being sent. */
  isFetching: boolean;
  onSubmit: () => void;
  children: ReactNode;
}

/** A form with a title bar: fields, and a button across the foot that stays above the keyboard. */
export function FormScreen({ title, current, buttonText, isFetching, onSubmit, children, ...icon }: FormScreenProps) {
  // The caller's icon props are spread after the default handler that goes back, so an
  // `onIconClicked` from the caller replaces it, even one passed explicitly as undefined.
  const dispatch = useAppDispatch();
  // Sets the height of the spacer under the button: an inset of 34 gives a spacer of 34, and 0
  // leaves no gap.
  const { bottom } = useSafeAreaInsets();
  // The `!!` matters for an empty `current`: with a bare `&&` the empty string itself would become
  // a child of the scroll view.
  return (
    <KeyboardRoom style={styles.screen}>
      <StatusBarLook content="dark" />
      <TitleBarComponent titleText={title} onIconClicked={() => dispatch(createNavigationGoBack())} {...icon} />
      <ScrollView>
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
