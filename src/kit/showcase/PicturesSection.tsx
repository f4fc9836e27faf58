/*
 * Shows the kit's animations and drawings as two samples. The animations are placed by hand, two
 * of them on a dark panel, while the drawings come from the exports of two modules, taken as whole
 * namespaces. An export's name becomes the key and the accessibility label of its picture, so an
 * addition to either module appears here without a change.
 */
import { Image, StyleSheet, View } from 'react-native';
import arLoading from '../../../assets/animations/ar-loading.json';
import calibration from '../../../assets/animations/calibration.json';
import loading from '../../../assets/animations/loading.json';
import success from '../../../assets/animations/success.json';
import { Animation } from '../pictures/Animation';
import * as drawings from '../pictures/drawings';
import * as firstDrawings from '../pictures/firstDrawings';
import { colors } from '../theme/colors';
import { Sample } from './Sample';

export function PicturesSection() {
  // `firstDrawings` is spread last: a name exported by both modules is shown once, with its
  // picture from there.
  return (
    <>
      <Sample name="Animation: loading, success, ar-loading, calibration" isRow>
        <Animation source={loading} style={{ width: 120, height: 20 }} />
        <Animation source={success} loop={false} style={{ width: 200, height: 200 }} />
        <View style={styles.camera}>
          <Animation source={arLoading} style={{ width: 50, height: 50 }} />
          <Animation source={calibration} style={{ width: 150, height: 100 }} />
        </View>
      </Sample>
      <Sample name="drawings" isRow>
        {Object.entries({ ...drawings, ...firstDrawings }).map(([name, source]) => (
          <View key={name} style={styles.picture}>
            <Image source={source} accessibilityLabel={name} resizeMode="contain" style={styles.image} />
          </View>
        ))}
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  camera: { flexDirection: 'row', alignItems: 'center', padding: 10, backgroundColor: colors.dark },
  picture: { padding: 4, borderRadius: 6, backgroundColor: '#8E9BB5' },
  image: { maxWidth: 160, maxHeight: 160 },
});
