import { lazy, Suspense, useLayoutEffect, useState } from 'react';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppConfig } from '../core/settings';
import { loadFonts } from '../kit/theme/fonts';
import { setMapStyle } from '../platform/map/style';
import { deleteOldCopies } from '../platform/media/copies';
import { setUsageAddress } from '../platform/notifications/usage';
import { keepSplash } from '../platform/shell/splash';
import { AppGateComponent } from './AppGateComponent';
import { RootBoundary } from './RootBoundary';
import { createStore, restore } from './store';

keepSplash();
setMapStyle(AppConfig.map_style_url);
setUsageAddress(AppConfig.usage_url);
// The fonts load while the store is created. If that fails, the app uses the device's fonts.
const loadingFonts = loadFonts().catch(() => {});
const store = createStore();
const starting = Promise.all([restore(store), loadingFonts]);
starting.then(deleteOldCopies);

const Showcase = __DEV__ ? lazy(() => import('../kit/showcase/Showcase')) : null;
const isShowcase = () => Platform.OS === 'web' && location.pathname === '/kit';

/** A browser reports its safe area only after the first render. Until then the insets are 0, as in most browsers. */
const metrics = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

/** Renders nothing until the state that was saved on the device is restored. */
export function AppRootComponent() {
  const [isReady, setIsReady] = useState(false);
  useLayoutEffect(() => {
    starting.then(() => setIsReady(true));
  }, []);
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      {isReady && (
        <Provider store={store}>
          {Showcase && isShowcase() ? (
            <Suspense>
              <Showcase />
            </Suspense>
          ) : (
            <RootBoundary>
              <AppGateComponent />
            </RootBoundary>
          )}
        </Provider>
      )}
    </SafeAreaProvider>
  );
}
