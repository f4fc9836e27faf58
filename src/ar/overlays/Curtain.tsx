import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlLayer } from './ControlLayer';
import { CornerButton } from './CornerButton';

/** A dark page over the whole view. It always has a button that closes the view. */
export function Curtain({ opacity, onBack, children }: PropsWithChildren<{ opacity: number; onBack: () => void }>) {
  return (
    <View style={[styles.curtain, { backgroundColor: `rgba(0, 0, 0, ${opacity})` }]}>
      {children}
      <ControlLayer>
        <CornerButton icon="cancel" onPress={onBack} />
      </ControlLayer>
    </View>
  );
}

const styles = StyleSheet.create({
  curtain: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
});
