/*
 * Draws the rating step from the table of criteria, so a new criterion there gets its row here. It
 * keeps no state: a tap reports only the one field that changed, and the new rate comes back
 * through the props.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../kit/buttons/Touchable';
import { IconComponent } from '../../../kit/pictures/icons';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import { criteria, type Rates } from '../tables';

/**
 * With a rate of 3, stars 1 to 3 are green but only star 3 is checked. A rate of 0 leaves the row
 * grey, and no tap can bring it back.
 */
const stars = [1, 2, 3, 4, 5];

/** A row of stars for each criterion. */
export const StepOneComponent = ({ rates, onChange }: { rates: Rates; onChange: (rates: Partial<Rates>) => void }) =>
  criteria.map(({ field, title }) => (
    <View key={field} style={styles.criterion}>
      <PersianTextRegularComponent style={styles.title}>{title}</PersianTextRegularComponent>
      <View role="radiogroup" aria-label={title} style={styles.stars}>
        {stars.map((star) => (
          <Touchable
            key={star}
            role="radio"
            aria-label={`${title} ${star} از ۵`}
            aria-checked={star === rates[field]}
            style={styles.star}
            onPress={() => onChange({ [field]: star })}
          >
            <IconComponent name="star-fill" size={28} color={star <= rates[field] ? colors.green : colors.lightGray} />
          </Touchable>
        ))}
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  criterion: { marginTop: 6, alignItems: 'center' },
  title: { fontSize: 12, color: colors.dark },
  stars: { flexDirection: 'row-reverse' },
  star: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
