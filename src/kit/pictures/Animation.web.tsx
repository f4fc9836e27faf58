/*
 * Draws a Lottie animation as SVG in the browser, fetching the player only once the view has first
 * come on the screen. The observer and the page's visibility event both lead to `follow`, which
 * waits for the one shared player and then plays or pauses it. A browser without
 * `IntersectionObserver` shows nothing.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './Animation';

const loadPlayer = () => import('lottie-web/build/player/lottie_light').then((player) => player.default);

/** Plays a Lottie animation, but only while it is on the screen and the page is visible. */
export function Animation({ source, loop = true, style }: AnimationProps) {
  const view = useRef<View>(null);

  useEffect(() => {
    if (!('IntersectionObserver' in window)) return;
    const container = view.current as unknown as HTMLElement;
    let player: Promise<AnimationItem | undefined> | undefined;
    let inView = false;
    let gone = false;

    const start = async () => {
      // Without a connection the place of the animation stays empty.
      const lottie = await loadPlayer().catch(() => undefined);
      // The effect may have been cleaned up during the download; loading now would fill a
      // container that is no longer its own.
      if (gone || !lottie) return;
      return lottie.loadAnimation({ container, renderer: 'svg', loop, autoplay: false, animationData: source });
    };
    const follow = async () => {
      // Kept even when loading failed, so scrolling back doesn't try again.
      if (inView) player ??= start();
      const animation = await player;
      if (gone || !animation) return;
      if (inView && !document.hidden) animation.play();
      else animation.pause();
    };
    const observer = new IntersectionObserver(([entry]) => {
      inView = entry.isIntersecting;
      follow();
    });
    observer.observe(container);
    document.addEventListener('visibilitychange', follow);
    return () => {
      gone = true;
      observer.disconnect();
      document.removeEventListener('visibilitychange', follow);
      player?.then((animation) => animation?.destroy());
    };
  }, [source, loop]);

  return <View ref={view} aria-hidden style={style} />;
}
