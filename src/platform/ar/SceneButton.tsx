import { useEffect, useRef } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import { type Attitude, turn, type Vector } from '../sensors/attitude';
import { watchAttitude } from '../sensors/heading';
import { useLatest } from '../useLatest';
import { type Movable, MovingView } from './MovingView';
import { apparentSize, project, type Size } from './projection';

export interface ScenePicture {
  key: string | number;
  uri: string;
  /** The name that a screen reader says. */
  label: string;
  /** In metres from the viewer: x to the right, y up, negative z ahead. The picture always faces the viewer. */
  position: Vector;
  /** In metres. */
  size: Size;
  onPress: () => void;
}

interface SceneButtonProps {
  picture: ScenePicture;
  /** The compass heading that is "ahead" in the picture's position. */
  direction: number;
  /** The scene's size, in points. */
  view: Size;
}

/** It stays mounted while it is out of sight, so that its picture is shown at once when the phone turns to it. */
export function SceneButton({ picture, direction, view }: SceneButtonProps) {
  const holder = useRef<Movable>(null);
  const size = apparentSize(picture.position, picture.size, view);
  const follow = useLatest((attitude: Attitude) =>
    holder.current?.move(project(picture.position, size, turn(attitude, -direction), view)),
  );
  useEffect(() => watchAttitude((attitude) => follow.current(attitude)), [follow]);
  return (
    <MovingView ref={holder} style={[styles.holder, { marginLeft: -size.width / 2, marginTop: -size.height / 2 }]}>
      <Pressable role="button" aria-label={picture.label} onPress={picture.onPress}>
        <Image source={{ uri: picture.uri }} resizeMode="contain" fadeDuration={0} style={size} />
      </Pressable>
    </MovingView>
  );
}

const styles = StyleSheet.create({ holder: { position: 'absolute', top: '50%', left: '50%' } });
