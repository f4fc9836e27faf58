import { StyleSheet, View } from 'react-native';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import type { SectionProps } from '../profile/sections/sections';

/** What the marketplace has to say to the owner, such as why the home was turned down. */
export const ManageAdvertisementRejectAlertComponent = ({ advertisement: { admin_message } }: SectionProps) =>
  admin_message == null ? null : (
    <View role="note" style={styles.box}>
      <PersianTextRegularComponent style={styles.text}>{admin_message}</PersianTextRegularComponent>
    </View>
  );

const styles = StyleSheet.create({
  box: {
    minHeight: 80,
    marginHorizontal: 15,
    marginBottom: 10,
    padding: 15,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#EE4957',
  },
  text: { fontSize: 12, lineHeight: 22, textAlign: 'center', color: colors.white },
});
