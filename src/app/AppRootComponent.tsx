import { lazy, Suspense, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppConfig } from '../core/settings';
import { useAppFonts } from '../kit/fonts';
import { setMapStyle } from '../platform/map/style';
import { keepSplash } from '../platform/splash';
import { AppGateComponent } from './AppGateComponent';
import { createStore, restore } from './store';

keepSplash();
setMapStyle(AppConfig.map_style_url);
const store = createStore();
const restoring = restore(store);

const Showcase = __DEV__ ? lazy(() => import('../kit/showcase/Showcase')) : null;
const isShowcase = () => Platform.OS === 'web' && location.pathname === '/kit';

/** Draws nothing until what the device had saved is back in the store. */
export function AppRootComponent() {
  const hasFonts = useAppFonts();
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    restoring.then(() => setIsRestored(true));
  }, []);
  if (!hasFonts || !isRestored) return null;
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        {Showcase && isShowcase() ? (
          <Suspense>
            <Showcase />
          </Suspense>
        ) : (
          <AppGateComponent />
        )}
      </Provider>
    </SafeAreaProvider>
  );
}
