import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useServerPicture } from '../../../kit/pictures/useServerPicture';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useZoom } from './useZoom';

interface GalleryPictureProps {
  path: string;
  isCurrent: boolean;
  /** Whether it needs all touches for itself: it is zoomed, or being pinched. */
  onHold: (isHeld: boolean) => void;
}

/** A whole picture, which fingers make larger. It is whole again when another one has taken its place. */
export function GalleryPicture({ path, isCurrent, onHold }: GalleryPictureProps) {
  const { state, image } = useServerPicture(path);
  const [isHeld, setIsHeld] = useState(false);
  const { frame, handlers, style, reset } = useZoom((held) => {
    setIsHeld(held);
    onHold(held);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it leaves
  useEffect(() => {
    if (!isCurrent && isHeld) reset();
  }, [isCurrent]);
  return (
    <View ref={frame} style={[styles.frame, isHeld ? ownTouches : pagingTouches]} {...handlers}>
      {state === 'failed' ? (
        <PersianTextRegularComponent style={styles.text}>تصویر بارگذاری نشد</PersianTextRegularComponent>
      ) : (
        <Animated.Image {...image} resizeMode="contain" style={[styles.picture, style]} />
      )}
      {state === 'loading' && <ActivityIndicator size="large" color={colors.white} style={styles.indicator} />}
    </View>
  );
}

// Only a browser knows these: it leaves the pinch to the picture, and all touches once that is zoomed.
const pagingTouches = { touchAction: 'pan-x' } as ViewStyle;
const ownTouches = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  indicator: { position: 'absolute' },
  text: { fontSize: 12, color: colors.white },
});
