/*
 * A curtain with an animation and a request to move the phone, which can also carry the loading
 * text.
 */
import { StyleSheet } from 'react-native';
import calibration from '../../../assets/animations/calibration.json';
import { Animation } from '../../kit/pictures/Animation';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { LOADING } from './ArLoaderComponent';
import { Curtain } from './Curtain';

/** Asks the visitor to move the phone about, which lets the compass find north. */
export function CalibrationComponent({ saysLoading, onBack }: { saysLoading?: boolean; onBack: () => void }) {
  // With the loading text the shade is the 0.5 of `ArLoaderComponent`, so the two pages look
  // alike. Without it, or when the prop is left out, the shade is darker.
  return (
    <Curtain opacity={saysLoading ? 0.5 : 0.8} onBack={onBack}>
      {saysLoading && <Text.Normal color={colors.white}>{LOADING}</Text.Normal>}
      <Animation source={calibration} style={styles.animation} />
      <Text.Normal color={colors.white} style={styles.text}>
        جهت بهینه سازی قابلیت AR، گوشی خود را در جهات مختلف تکان دهید
      </Text.Normal>
    </Curtain>
  );
}

const styles = StyleSheet.create({ animation: { width: 150, height: 100 }, text: { lineHeight: 26 } });
