import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useServerPicture } from '../../../kit/pictures/useServerPicture';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { useZoom } from './useZoom';

interface GalleryPictureProps {
  path: string;
  isCurrent: boolean;
  /** Called with true while the picture needs all touches, because it is zoomed or being pinched. */
  onHold: (isHeld: boolean) => void;
}

/** A picture that can be zoomed. The zoom is reset when the gallery shows another picture. */
export function GalleryPicture({ path, isCurrent, onHold }: GalleryPictureProps) {
  const { state, image } = useServerPicture(path);
  const [isHeld, setIsHeld] = useState(false);
  const { frame, handlers, style, reset } = useZoom((held) => {
    setIsHeld(held);
    onHold(held);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when another picture is shown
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

// Only browsers use these styles. The picture handles a pinch itself, and all touches once it is zoomed.
const pagingTouches = { touchAction: 'pan-x' } as ViewStyle;
const ownTouches = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  frame: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  indicator: { position: 'absolute' },
  text: { fontSize: 12, color: colors.white },
});
