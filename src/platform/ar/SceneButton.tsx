import { memo, useMemo } from 'react';
import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';
import type { Vector } from '../sensors/attitude';
import type { Placement, Size } from './projection';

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
  /** In points. */
  size: Size;
  placement: Placement | null;
}

/** Out of sight it stays mounted, so that its picture is there at once when the phone turns to it. */
export const SceneButton = memo(function SceneButton({ picture, size, placement }: SceneButtonProps) {
  const button = useMemo(
    () => (
      <Pressable role="button" aria-label={picture.label} onPress={picture.onPress}>
        <Image source={{ uri: picture.uri }} resizeMode="contain" fadeDuration={0} style={size} />
      </Pressable>
    ),
    [picture, size],
  );
  const place = placement && {
    transform: [
      { translateX: placement.x - size.width / 2 },
      { translateY: placement.y - size.height / 2 },
      { rotate: `${placement.roll.toFixed(4)}rad` },
    ],
  };
  return <View style={[styles.holder, place ?? styles.outOfSight]}>{button}</View>;
});

const styles = StyleSheet.create({
  holder: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    // The browser then moves the picture without painting it again.
    ...(Platform.OS === 'web' && { willChange: 'transform' }),
  },
  outOfSight: { display: 'none' },
});
