/*
 * Tells the user that the connection is lost and offers to send the failed requests again. The
 * store drives the screen: while the requests are being replayed, the loader is visible and the
 * button is disabled, so a second press can't start another replay. The back button is taken over
 * for as long as the screen is mounted.
 */
import { Asset } from 'expo-asset';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { callFailedHttpRequests, hasUnsentRequests, leaveNoInternet } from '../core/http/mainLayer';
import { useAppDispatch, useAppSelector, useAppStore } from '../core/store/store';
import { Touchable } from '../kit/buttons/Touchable';
import { FullScreenLoaderComponent } from '../kit/loading/Indicator';
import { noWifi } from '../kit/pictures/firstDrawings';
import { PersianTextMediumComponent, PersianTextRegularComponent } from '../kit/text/PersianText';
import { colors } from '../kit/theme/colors';
import { onBackButton } from '../platform/shell/backButton';

/** Loads the picture of the screen below in advance, since it can't be loaded without a connection. */
export const prepareNoInternet = () => {
  // A picture that fails to load is ignored, because the texts and the button work without it.
  Asset.loadAsync(noWifi as number).catch(() => {});
};

/** Covers the app after a lost connection, until the requests that failed have been sent. */
export default function NoInternetComponent() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isReplaying = useAppSelector((state) => state.httpRequest.isReplaying);

  useEffect(
    () =>
      onBackButton(() => {
        // Back leaves the screen only when no request is waiting to be sent; otherwise the press
        // does nothing. Both cases return true, which marks the press as handled. The state is
        // read at the time of the press, so the handler needn't be registered again when the
        // requests change.
        if (!hasUnsentRequests(getState())) dispatch(leaveNoInternet());
        return true;
      }),
    [dispatch, getState],
  );

  return (
    <View style={styles.screen}>
      <FullScreenLoaderComponent isVisible={isReplaying} />
      <Image source={noWifi} />
      <PersianTextMediumComponent role="heading" style={styles.title}>
        اشکال در اتصال به اینترنت
      </PersianTextMediumComponent>
      <PersianTextMediumComponent style={styles.text}>
        لطفا اینترنت خود را چک کنید و مجددا تلاش کنید
      </PersianTextMediumComponent>
      <Touchable style={styles.button} disabled={isReplaying} onPress={() => dispatch(callFailedHttpRequests())}>
        <PersianTextRegularComponent style={styles.label}>تلاش مجدد</PersianTextRegularComponent>
      </Touchable>
    </View>
  );
}

const ink = '#4A4A4A';
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  title: { marginTop: 25, fontSize: 16, color: ink },
  text: { marginTop: 5, fontSize: 14, color: ink, textAlign: 'center' },
  button: {
    marginTop: 35,
    width: 200,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 50,
  },
  label: { fontSize: 16, color: ink },
});
