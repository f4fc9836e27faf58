import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { onForeground } from '../shell/appState';

export interface FilmProps {
  /** A film of `assets/film`, imported. */
  source: number;
  isPlaying: boolean;
}

/** Plays a film over its whole parent, without sound and in a loop. */
export function Film({ source, isPlaying }: FilmProps) {
  const player = useVideoPlayer(source, (created) => {
    created.muted = true;
    created.loop = true;
    created.keepScreenOnWhilePlaying = false;
  });
  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return;
    }
    player.play();
    // The library pauses its players when the app goes to the background, but doesn't resume them.
    return onForeground(() => player.play());
  }, [player, isPlaying]);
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
