import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { loadFonts } from '../../src/kit/theme/fonts';

const loadingFonts = loadFonts();
const store = configureStore({ reducer: () => null });

/** What the app starts from: the frameworks, its fonts and a text, and nothing of its own. */
function Bare() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    loadingFonts.then(() => setIsReady(true));
  }, []);
  if (!isReady) return null;
  return (
    <Provider store={store}>
      <View>
        <Text style={{ fontFamily: 'IRANSansMobileFaNum' }}>وارنو</Text>
      </View>
    </Provider>
  );
}

registerRootComponent(Bare);

/** Called by the figure that compares the kit with it. */
Object.assign(globalThis, { measureElements: async () => (await import('./elements')).drawingTimes() });
