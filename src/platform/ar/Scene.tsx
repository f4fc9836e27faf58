import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CameraPicture, type CameraProblem } from './camera';
import type { Size } from './projection';
import { SceneButton, type ScenePicture } from './SceneButton';

interface SceneProps {
  pictures: readonly ScenePicture[];
  /** The compass heading that is "ahead" in the positions of the pictures. */
  direction: number;
  onFailure: (problem: CameraProblem) => void;
}

const distanceOf = ({ position }: ScenePicture) => Math.hypot(...position);

/**
 * The camera's picture, with buttons at fixed places around the user, who sees them by turning the phone.
 * The camera and the sensors run while it is mounted.
 */
export function Scene({ pictures, direction, onFailure }: SceneProps) {
  const [view, setView] = useState<Size>();
  const farthestFirst = [...pictures].sort((a, b) => distanceOf(b) - distanceOf(a));
  return (
    <View style={styles.scene} onLayout={({ nativeEvent }) => setView(nativeEvent.layout)}>
      <CameraPicture onFailure={onFailure} />
      {view &&
        farthestFirst.map((picture) => (
          <SceneButton key={picture.key} picture={picture} direction={direction} view={view} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#000' },
});
