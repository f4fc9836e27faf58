/*
 * Chooses between a placeholder and a picture loaded from the server, and shows the progress of
 * the load. The outer component decides by the path, the inner one by the state of
 * `useServerPicture`.
 */
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { images } from '../pictures/images';
import { useServerPicture } from '../pictures/useServerPicture';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { getContainerStyle } from './cardSize';

interface CardPictureProps {
  mainPicture?: { path?: string } | null;
  isFullWidth?: boolean;
}

/** A card's picture from the image server, or the placeholder where there is none. */
export function CardPictureComponent({ mainPicture, isFullWidth }: CardPictureProps) {
  const path = mainPicture?.path;
  // The key mounts a new ServerPicture for another path, so a failure or a finished load of the
  // old one isn't carried over. An empty path gets the placeholder too.
  return path ? <ServerPicture key={path} path={path} isFullWidth={isFullWidth} /> : <Placeholder />;
}

/**
 * Fills its parent, so without a path its size comes from the caller's container.
 */
const Placeholder = () => <Image source={images.advertisement.no_image} resizeMode="cover" style={styles.picture} />;

function ServerPicture({ path, isFullWidth }: { path: string; isFullWidth?: boolean }) {
  const { state, image } = useServerPicture(path);
  const { width } = useScreen();
  return (
    <View style={[styles.box, getContainerStyle(width, isFullWidth)]}>
      {state === 'failed' ? <Placeholder /> : <Image {...image} resizeMode="cover" style={styles.picture} />}
      {state === 'loading' && <ActivityIndicator size="large" color={colors.white} style={styles.indicator} />}
    </View>
  );
}

/**
 * The absolute position takes the spinner out of the layout, so it lies over the picture, centred
 * by the box, and doesn't push it aside.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%', borderTopLeftRadius: 3, borderTopRightRadius: 3 },
  indicator: { position: 'absolute' },
});
