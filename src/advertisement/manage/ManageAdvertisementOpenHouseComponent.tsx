/*
 * Draws a wide button without a press handler, and its style replaces the usual blue with a faint
 * grey.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../../kit/theme/colors';
import { WideButton } from './WideButton';

/** Open days cannot be set yet. */
export const ManageAdvertisementOpenHouseComponent = () => (
  <WideButton text="تعیین زمان بازدید آزاد (ویژه آگهی های طلایی و ویژه)" textColor={colors.dark} style={styles.faint} />
);

const styles = StyleSheet.create({ faint: { opacity: 0.5, backgroundColor: colors.lightGray } });
