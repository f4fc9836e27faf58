import { useEffect, useLayoutEffect, useMemo } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { OpeningAdvertisement } from '../../advertisement/profile/OpeningAdvertisement';
import { createNavigationGoBack } from '../../core/navigation/actions';
import type { Route } from '../../core/navigation/routes';
import { ScreenProvider } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector, useAppStore } from '../../core/store/store';
import { RecoveryContext } from '../../kit/loading/loadable';
import { stopPush } from '../../platform/notifications/push';
import { forgetStartingLink } from '../../platform/sharing/links';
import { onBackButton } from '../../platform/shell/backButton';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { GlobalModalComponent } from '../GlobalModalComponent';
import { handleOpenURL } from '../links';
import { MountOneSignalHandlers } from '../push';
import { recoveryOf } from '../recovery';
import { screenOf } from '../screens';

/** The stack of screens. Those below the top one stay mounted, but are hidden and can't be used. */
export function RootNavigatorComponent() {
  const { routes, index } = useAppSelector((state) => state.nav);
  const dispatch = useAppDispatch();
  useHardwareBack();
  const isAtHome = index === 0;
  // Runs when the last screen above the home tabs is closed.
  useEffect(() => (isAtHome ? undefined : forgetStartingLink), [isAtHome]);
  useEffect(() => {
    MountOneSignalHandlers(dispatch, (deeplink) => dispatch(handleOpenURL(deeplink, true)));
    return stopPush;
  }, [dispatch]);
  return (
    <View style={styles.stack}>
      <GlobalModalComponent />
      {routes.map((route, position) => (
        <StackScreen key={route.key} route={route} isOnTop={position === index} />
      ))}
      <OpeningAdvertisement />
    </View>
  );
}

function StackScreen({ route, isOnTop }: { route: Route; isOnTop: boolean }) {
  const store = useAppStore();
  const { key, routeName } = route;
  const Screen = screenOf(routeName);
  const recovery = useMemo(() => recoveryOf(routeName, key, store), [routeName, key, store]);
  // Android keeps the keyboard open for a hidden field. It is closed before the next screen can focus a field.
  useLayoutEffect(() => (isOnTop ? () => Keyboard.dismiss() : undefined), [isOnTop]);
  return (
    <View
      // Otherwise the view is flattened while it is on top. Then each new screen above it would detach its map, and its
      // bars would be drawn over the next screen.
      collapsable={false}
      style={[styles.screen, !isOnTop && styles.covered]}
      aria-hidden={!isOnTop}
      importantForAccessibility={isOnTop ? 'auto' : 'no-hide-descendants'}
    >
      {/* The default for screens that don't set their own. Most have a white top, on which white text is invisible. */}
      <StatusBarLook content="dark" />
      <ScreenProvider route={route} isOnTop={isOnTop}>
        <RecoveryContext value={recovery}>
          <Screen />
        </RecoveryContext>
      </ScreenProvider>
    </View>
  );
}

function useHardwareBack() {
  const { dispatch, getState } = useAppStore();
  // A layout effect runs before the effects of screens and dialogs, whose handlers have to be added later to run first.
  useLayoutEffect(
    () =>
      onBackButton(() => {
        if (getState().nav.index === 0) return false;
        dispatch(createNavigationGoBack());
        return true;
      }),
    [dispatch, getState],
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, backgroundColor: '#FFF' },
  screen: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, backgroundColor: '#FFF' },
  covered: { display: 'none' },
});
