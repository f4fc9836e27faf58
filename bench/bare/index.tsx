import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { useAppFonts } from '../../src/kit/fonts';

const store = configureStore({ reducer: () => null });

/** What the app starts from: the frameworks, its fonts and a text, and nothing of its own. */
function Bare() {
  if (!useAppFonts()) return null;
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
