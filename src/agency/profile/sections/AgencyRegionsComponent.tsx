/*
 * Shows an agency's address above the regions where it works, inside the shared service area
 * block. An empty address becomes false instead of a bare empty string, which React Native does
 * not accept outside a text element.
 */
import { StyleSheet } from 'react-native';
import { ServiceArea } from '../../../kit/profile/ServiceArea';
import { PersianTextRegularComponent } from '../../../kit/text/PersianText';
import { colors } from '../../../kit/theme/colors';
import type { AgencyProps } from '../../actions';

export const AgencyRegionsComponent = ({ agency: { address, regions } }: AgencyProps) => (
  <ServiceArea title="آدرس و محدوده فعالیت:" regions={regions}>
    {!!address && <PersianTextRegularComponent style={styles.address}>{address}</PersianTextRegularComponent>}
  </ServiceArea>
);

const styles = StyleSheet.create({
  address: {
    marginHorizontal: 15,
    fontSize: 13,
    lineHeight: 24,
    textAlign: 'center',
    writingDirection: 'rtl',
    color: colors.dark,
  },
});
