import { StyleSheet } from 'react-native';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';

interface AdNumProps {
  advertisementId: number;
  /** Dark instead of white. */
  hasImage?: boolean;
}

/** The number by which people ask for a home on the phone. */
export const AdNumComponent = ({ advertisementId, hasImage = false }: AdNumProps) => (
  <Text.Small color={hasImage ? colors.dark : colors.white} style={styles.number}>
    {`کد آگهی ${advertisementId}`}
  </Text.Small>
);

const styles = StyleSheet.create({ number: { position: 'absolute', right: 10, bottom: 10, margin: 0 } });
