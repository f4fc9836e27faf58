import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRoute } from '../../core/navigation/screen';
import { useAppSelector, useAppStore } from '../../core/store/store';
import { setFetchUserReturnKey } from '../../core/store/values';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { ImageCatalogue } from '../../kit/pictures/images';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { CloseTopBarComponent } from '../entry/CloseTopBarComponent';
import { EntryButtons } from './EntryButtons';
import { LandingBackdrop } from './LandingBackdrop';

/** Stores the key of this prompt while it is open. A sign-in then closes the prompt, and shows the screen below it. */
function useReturnKey() {
  const { key } = useRoute();
  const { dispatch, getState } = useAppStore();
  useEffect(() => {
    dispatch(setFetchUserReturnKey(key));
    return () => {
      if (getState().values.fetchUserReturnKey === key) dispatch(setFetchUserReturnKey(null));
    };
  }, [dispatch, getState, key]);
}

/** Asks a visitor to sign up or in before the last step of what they are doing. */
export default function QuickLogin() {
  useReturnKey();
  const { bottom } = useSafeAreaInsets();
  const isFetching = useAppSelector((state) => state.auth.isFetching);
  return (
    <View style={styles.screen}>
      <StatusBarLook content="light" />
      <LandingBackdrop />
      <CloseTopBarComponent iconColor={colors.white} />
      <View style={[styles.content, { bottom }]}>
        <Image source={ImageCatalogue.loginWhiteLogo} style={styles.logo} />
        <PersianTextRegularComponent style={styles.text}>
          به منظور ثبت نهایی آگهی، باید در سیستم ثبت نام کرده یا به حساب کاربری خود وارد شوید
        </PersianTextRegularComponent>
        <View style={styles.buttons}>
          <EntryButtons />
        </View>
      </View>
      <FullScreenLoaderComponent isVisible={isFetching} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { position: 'absolute', left: 0, right: 0, height: 541, alignItems: 'center' },
  logo: { width: 187, height: 64 },
  text: { marginTop: 20, marginHorizontal: 48, fontSize: 14, lineHeight: 26, textAlign: 'center', color: colors.white },
  buttons: { position: 'absolute', bottom: 60 },
});
