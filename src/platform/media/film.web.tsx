/*
 * Plays a muted, looping film in a video element that covers its parent. An effect starts or
 * pauses it as `isPlaying` changes, and keeps it paused for users who ask their system for reduced
 * motion.
 */
import { Asset } from 'expo-asset';
import { type CSSProperties, useEffect, useRef } from 'react';
import type { FilmProps } from './film';

export type { FilmProps };

const wantsStillness = () => !!window.matchMedia?.('(prefers-reduced-motion: reduce)').matches;

export function Film({ source, isPlaying }: FilmProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (!isPlaying || wantsStillness()) video.current?.pause();
    // A browser in power-saving mode rejects this. Then the content below the film stays visible.
    else video.current?.play().catch(() => {});
  }, [isPlaying]);
  // Browsers commonly refuse to start a film without a user gesture unless it is muted.
  return <video ref={video} src={Asset.fromModule(source).uri} muted loop playsInline preload="auto" style={cover} />;
}

const cover: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' };
