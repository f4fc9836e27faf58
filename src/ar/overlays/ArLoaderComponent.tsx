import { StyleSheet } from 'react-native';
import loading from '../../../assets/animations/ar-loading.json';
import { Animation } from '../../kit/pictures/Animation';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { Curtain } from './Curtain';

export const LOADING = 'در حال بارگذاری';

/** Shown for the whole wait, since finding the position often takes longer than the searches. */
export function ArLoaderComponent({ onBack }: { onBack: () => void }) {
  return (
    <Curtain opacity={0.5} onBack={onBack}>
      <Animation source={loading} style={styles.animation} />
      <Text.Normal color={colors.white}>{LOADING}</Text.Normal>
    </Curtain>
  );
}

const styles = StyleSheet.create({ animation: { width: 50, height: 50 } });
