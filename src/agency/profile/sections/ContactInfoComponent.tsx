/*
 * Lays out the agency's phone numbers as a wrapping grid of cards inside a titled section, which
 * gets a text to show when there are none.
 */
import { StyleSheet, View } from 'react-native';
import { SectionCard } from '../../../kit/layout/SectionCard';
import type { AgencyProps } from '../../actions';
import { ContactInfoCard } from './ContactInfoCard';

/**
 * A missing list and an empty one both set `isEmpty`. The key is the position, so a number that is
 * listed twice still gets two distinct keys.
 */
export const ContactInfoComponent = ({ agency: { phone_numbers } }: AgencyProps) => (
  <SectionCard
    title="اطلاعات تماس این آژانس"
    isEmpty={!phone_numbers?.length}
    emptyText="اطلاعات تماس برای این آژانس ثبت نشده است"
  >
    <View style={styles.grid}>
      {phone_numbers?.map(({ phone_number }, place) => (
        <ContactInfoCard key={place} number={phone_number} />
      ))}
    </View>
  </SectionCard>
);

const styles = StyleSheet.create({ grid: { flexDirection: 'row-reverse', flexWrap: 'wrap' } });
