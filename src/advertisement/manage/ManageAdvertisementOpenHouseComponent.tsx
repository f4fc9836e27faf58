import { StyleSheet } from 'react-native';
import { WideButton } from './WideButton';

/** Open days cannot be set yet. */
export const ManageAdvertisementOpenHouseComponent = () => (
  <WideButton text="تعیین زمان بازدید آزاد (ویژه آگهی های طلایی و ویژه)" style={styles.faint} />
);

const styles = StyleSheet.create({ faint: { opacity: 0.5 } });
