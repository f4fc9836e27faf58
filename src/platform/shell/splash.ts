import * as SplashScreen from 'expo-splash-screen';

/** Keeps the splash screen until `hideSplash`. Call it before anything is rendered. */
export function keepSplash(): void {
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export function hideSplash(): void {
  SplashScreen.hideAsync().catch(() => {});
}
