import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useIsInFront } from '../shell/useIsInFront';

export interface FilmProps {
  /** A film of `assets/film`, imported. */
  source: number;
  isPlaying: boolean;
}

/** Plays a film over its whole parent, without sound and without end. */
export function Film({ source, isPlaying }: FilmProps) {
  const player = useVideoPlayer(source, (created) => {
    created.muted = true;
    created.loop = true;
    created.keepScreenOnWhilePlaying = false;
  });
  // The library pauses its players when the app is left, and starts none again.
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isPlaying && isInFront) player.play();
    else player.pause();
  }, [player, isPlaying, isInFront]);
  return (
    <VideoView
      player={player}
      style={StyleSheet.absoluteFill}
      contentFit="cover"
      nativeControls={false}
      surfaceType="textureView"
    />
  );
}
