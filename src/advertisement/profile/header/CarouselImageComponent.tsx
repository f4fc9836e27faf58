/*
 * Draws one slide as layers, chosen by the load state that `useServerPicture` gives for the path.
 * The placeholder is there until the state is `loaded`, the picture itself unless it is `failed`,
 * and the spinner only during `loading`. A gradient, darkest at the top, lies over them in each
 * state.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { ImageCatalogue } from '../../../kit/pictures/images';
import { useServerPicture } from '../../../kit/pictures/useServerPicture';
import { colors } from '../../../kit/theme/colors';
import type { FileRecord } from '../../types';

interface CarouselImageProps {
  /** An empty record where there is no picture. */
  image: Partial<FileRecord>;
  onPress?: () => void;
}

/** A picture that fills the slide. Until it has loaded, and if it can't be loaded, a placeholder is shown. */
export function CarouselImageComponent({ image: { path }, onPress }: CarouselImageProps) {
  // The picture is mounted over the placeholder while it loads, because an image that isn't
  // rendered would not load. Without a path the slide can't be pressed.
  const { state, image } = useServerPicture(path);
  return (
    <Touchable style={styles.slide} disabled={!path} activeOpacity={1} onPress={onPress} aria-label="تصویر ملک">
      {state !== 'loaded' && (
        <Image source={ImageCatalogue.advertisementNoImage.fa} resizeMode="cover" style={styles.picture} />
      )}
      {state !== 'failed' && <Image {...image} resizeMode="cover" style={styles.picture} />}
      {state === 'loading' && <ActivityIndicator size="large" color={colors.white} />}
      <LinearGradient colors={['#0000004d', '#00000000']} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  slide: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.lightGray },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
