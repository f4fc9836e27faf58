/*
 * Draws the upper half of a card according to the state of the home's picture: a spinner while it
 * loads, the picture under a dark shade once it is there, or a drawing with a short text if it
 * failed. The region, the age of the advertisement and the tag for special homes lie over it in
 * all three states.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import type { AdvertisementItem } from '../../advertisement/types';
import { requestNoImage, requestSpecialTag } from '../../kit/pictures/drawings';
import { useServerPicture } from '../../kit/pictures/useServerPicture';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { calcTimeAgo } from '../../rules/times';
import { RegionsComponent } from '../card/RegionsComponent';

/** The picture half of a matched home's card, with where the home is and how fresh. */
export function TopCardComponent({ home }: { home: AdvertisementItem }) {
  // The region may be absent. Its wrapper is rendered all the same, since its `flex: 1` keeps the
  // time at the left edge.
  const { region, main_picture } = home.estate;
  // The image is mounted while the state is still 'loading', only with opacity 0, so that the
  // spinner is seen alone. It is left out only after a failure.
  const { state, image } = useServerPicture(main_picture?.path);
  return (
    <View style={styles.half}>
      {state === 'failed' ? (
        <>
          <Image source={requestNoImage} style={styles.noImage} />
          <PersianTextRegularComponent style={styles.text}>بدون تصویر</PersianTextRegularComponent>
        </>
      ) : (
        <>
          {state === 'loading' && <ActivityIndicator size="large" color={colors.white} />}
          <Image {...image} style={[StyleSheet.absoluteFill, state === 'loading' && styles.hidden]} />
          <LinearGradient colors={['#000000cc', colors.transparent]} style={styles.shade} />
        </>
      )}
      <View style={styles.header}>
        <View style={styles.region}>{region && <RegionsComponent regions={[region]} />}</View>
        <PersianTextRegularComponent style={styles.text}>
          {calcTimeAgo(home.laddered_at ?? home.published_at)}
        </PersianTextRegularComponent>
      </View>
      {home.is_special && <Image source={requestSpecialTag} aria-label="آگهی ویژه" style={styles.tag} />}
    </View>
  );
}

/**
 * The header is positioned absolutely, so it doesn't move the spinner or the drawing out of the
 * middle. The shade darkens the top 80 pixels to keep the white header readable on a bright
 * picture. The tag starts at half the height and goes up by 14, half of its own 28, which centres
 * it.
 */
const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6 },
  noImage: { width: 52, height: 52 },
  hidden: { opacity: 0 },
  shade: { position: 'absolute', top: 0, right: 0, left: 0, height: 80 },
  header: {
    position: 'absolute',
    top: 8,
    right: 10,
    left: 10,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 8,
  },
  region: { flex: 1 },
  text: { fontSize: 11, color: colors.white },
  tag: { position: 'absolute', top: '50%', right: 0, width: 48, height: 28, marginTop: -14 },
});
