/*
 * Shows a grey strip with a fixed sentence about open house times. It takes no props, so the text
 * does not depend on the advertisement.
 */
import { StyleSheet } from 'react-native';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';

export const OpenHouseComponent = () => (
  <PersianTextRegularComponent style={styles.strip}>
    برای این ملک زمان "بازدید آزاد" ثبت نشده است.
  </PersianTextRegularComponent>
);

const styles = StyleSheet.create({
  strip: {
    marginBottom: 10,
    fontSize: 11,
    lineHeight: 32,
    textAlign: 'center',
    color: colors.dark,
    backgroundColor: '#E9EDF3',
  },
});
