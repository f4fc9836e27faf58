import { StyleSheet, View } from 'react-native';
import { IconComponent } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

interface RatingStarsProps {
  /** 0 to 5. */
  value?: number;
  /** Writes the value before the stars. */
  starsNumber?: boolean;
}

const stars = [1, 2, 3, 4, 5];

/** A rating as five stars, filled from the right. */
export const RatingStarsComponent = ({ value = 1, starsNumber = true }: RatingStarsProps) => (
  <View role="img" aria-label={`${value} از ۵`} style={styles.row}>
    {starsNumber && <PersianTextRegularComponent style={styles.number}>{value}</PersianTextRegularComponent>}
    {stars.map((star) => (
      <IconComponent
        key={star}
        name="star-fill"
        size={12}
        color={star <= Math.round(value) ? colors.green : colors.lightGray}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 2 },
  number: { marginLeft: 2, fontSize: 12, color: colors.dark },
});
