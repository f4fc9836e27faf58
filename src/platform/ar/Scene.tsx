import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Attitude, turn } from '../sensors/attitude';
import { watchAttitude } from '../sensors/heading';
import { CameraPicture, type CameraProblem } from './camera';
import { apparentSize, project, type Size } from './projection';
import { SceneButton, type ScenePicture } from './SceneButton';

interface SceneProps {
  pictures: readonly ScenePicture[];
  /** The compass heading that the pictures' positions call "ahead". */
  direction: number;
  onFailure: (problem: CameraProblem) => void;
}

const distanceOf = ({ position }: ScenePicture) => Math.hypot(...position);

/**
 * The camera's picture, with buttons that hang around a person who stands and turns.
 * The camera and the sensors run while it is mounted.
 */
export function Scene({ pictures, direction, onFailure }: SceneProps) {
  const [view, setView] = useState<Size>();
  return (
    <View style={styles.scene} onLayout={({ nativeEvent }) => setView(nativeEvent.layout)}>
      <CameraPicture onFailure={onFailure} />
      {view && <Buttons pictures={pictures} direction={direction} view={view} />}
    </View>
  );
}

/** Apart from the camera's picture, since it renders for every reading of the sensors. */
function Buttons({ pictures, direction, view }: Omit<SceneProps, 'onFailure'> & { view: Size }) {
  const [attitude, setAttitude] = useState<Attitude>();
  useEffect(() => watchAttitude(setAttitude), []);
  const farthestFirst = useMemo(
    () =>
      [...pictures]
        .sort((a, b) => distanceOf(b) - distanceOf(a))
        .map((picture) => ({ picture, size: apparentSize(picture.position, picture.size, view) })),
    [pictures, view],
  );
  if (!attitude) return null;
  const camera = turn(attitude, -direction);
  return farthestFirst.map(({ picture, size }) => (
    <SceneButton
      key={picture.key}
      picture={picture}
      size={size}
      placement={project(picture.position, size, camera, view)}
    />
  ));
}

const styles = StyleSheet.create({
  scene: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#000' },
});
