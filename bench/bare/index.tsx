import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { loadFonts } from '../../src/kit/theme/fonts';

const loadingFonts = loadFonts();
const store = configureStore({ reducer: () => null });

/** A page with the app's frameworks, its fonts and a text, but none of the app's own code. */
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

/** Called by the figure that compares the kit's elements with the framework's. */
Object.assign(globalThis, { measureElements: async () => (await import('./elements')).drawingTimes() });
