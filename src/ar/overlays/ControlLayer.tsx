import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGeneration } from '../generation';

/** Holds controls over the camera's picture, clear of the phone's edges. Touches between them reach the cards. */
export function ControlLayer({ children }: PropsWithChildren) {
  const { top, bottom } = useSafeAreaInsets();
  const { isFullScreen } = useGeneration();
  return <View style={[styles.layer, isFullScreen && { top, bottom }]}>{children}</View>;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
