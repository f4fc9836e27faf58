import { StyleSheet, View } from 'react-native';
import { IconComponent } from '../pictures/icons';
import { PersianTextRegularComponent } from '../text/PersianText';
import { colors } from '../theme/colors';

interface RatingStarsProps {
  /** 0 to 5. */
  value?: number;
  /** Writes the value before the stars. */
  starsNumber?: boolean;
  /** Larger, and white where it would be grey: for a dark background. */
  isOnDark?: boolean;
}

const stars = [1, 2, 3, 4, 5];

/** A rating as five stars, filled from the right. */
export const RatingStarsComponent = ({ value = 1, starsNumber = true, isOnDark }: RatingStarsProps) => (
  <View role="img" aria-label={`${value} از ۵`} style={styles.row}>
    {starsNumber && (
      <PersianTextRegularComponent style={[styles.number, isOnDark && styles.bright]}>
        {value}
      </PersianTextRegularComponent>
    )}
    {stars.map((star) => (
      <IconComponent
        key={star}
        name="star-fill"
        size={isOnDark ? 14 : 12}
        color={star <= Math.round(value) ? colors.green : isOnDark ? colors.white : colors.lightGray}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 2 },
  number: { marginLeft: 2, fontSize: 12, color: colors.dark },
  bright: { fontSize: 13, color: colors.white },
});
