import { lazy, Suspense } from 'react';
import { Platform, Text } from 'react-native';

const Showcase = __DEV__ ? lazy(() => import('../kit/showcase/Showcase')) : null;

export function AppRootComponent() {
  if (Showcase && Platform.OS === 'web' && location.pathname === '/kit') {
    return (
      <Suspense>
        <Showcase />
      </Suspense>
    );
  }
  return <Text>وارنو</Text>;
}
