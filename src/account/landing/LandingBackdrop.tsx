import { Image, StyleSheet, View } from 'react-native';
import film from '../../../assets/film/landing.mp4';
import { useIsOnTop } from '../../core/navigation/screen';
import { nightCity } from '../../kit/pictures/drawings';
import { colors } from '../../kit/theme/colors';
import { Film } from '../../platform/media/film';

/** The city at night, darkened so that white texts are readable. Its film pauses while the screen is covered. */
export function LandingBackdrop() {
  const isOnTop = useIsOnTop();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.night]}>
      <Image source={nightCity} style={styles.picture} />
      <Film source={film} isPlaying={isOnTop} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
    </View>
  );
}

const styles = StyleSheet.create({
  night: { backgroundColor: colors.black, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%', resizeMode: 'cover' },
  veil: { backgroundColor: 'rgba(0,0,0,.6)' },
});
