import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';

/** Closes all screens of the sign-in, and returns to the screen that needed it or to the home tabs. */
const leaveFlow = (): Thunk => (dispatch, getState) => {
  const { nav, values } = getState();
  const prompt = nav.routes.find((route) => route.key === values.fetchUserReturnKey);
  dispatch(createNavigationGoBack((prompt ?? nav.routes[1])?.key));
};

/** Below the status bar. */
export const BAR_HEIGHT = 64;

/** The top bar of the sign-up and sign-in screens. It lies over the picture. */
export function CloseTopBarComponent({ childTextHeader, iconColor }: { childTextHeader?: string; iconColor: string }) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { top }]}>
      <PersianTextRegularComponent role="heading" style={[styles.title, { color: iconColor }]}>
        {childTextHeader}
      </PersianTextRegularComponent>
      <Touchable aria-label="بستن" hitSlop={14} style={styles.close} onPress={() => dispatch(leaveFlow())}>
        <IconComponent name="cancel" size={17} color={iconColor} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, zIndex: 1, height: BAR_HEIGHT, justifyContent: 'center' },
  title: { paddingHorizontal: 5, fontSize: 14, textAlign: 'center' },
  close: { position: 'absolute', right: 20 },
});
