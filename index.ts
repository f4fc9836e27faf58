/*
 * Registers the app's root component, after switching off the platform's own right-to-left layout.
 */
import { registerRootComponent } from 'expo';
import { AppRegistry, I18nManager } from 'react-native';
import { AppRootComponent } from './src/app/AppRootComponent';

I18nManager.allowRTL(false);
I18nManager.forceRTL(false);

AppRegistry.registerComponent('Varno', () => AppRootComponent);
registerRootComponent(AppRootComponent);
