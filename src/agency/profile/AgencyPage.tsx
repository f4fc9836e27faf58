/*
 * Lays out the profile of an agency whose record is already loaded. The record comes in as a prop
 * and is passed down to the sections, while the busy flag comes from the store and the viewer's
 * rights from a hook. Those rights decide on the report link and the management button, and the
 * phone number decides on the call bar.
 */
import { StyleSheet, View } from 'react-native';
import { OfferedHomes } from '../../advertisement/lists/OfferedHomes';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { CallBar } from '../../kit/buttons/CallBar';
import { ErrorReportComponent } from '../../kit/buttons/ErrorReportComponent';
import { PillButton } from '../../kit/buttons/PillButton';
import { AboutCard } from '../../kit/profile/AboutCard';
import { ProfileFrame } from '../../kit/profile/ProfileFrame';
import { colors } from '../../kit/theme/colors';
import type { AgencyProps } from '../actions';
import { useMay } from '../rights';
import { AgencyRegionsComponent } from './sections/AgencyRegionsComponent';
import { AgentsListComponent } from './sections/AgentsListComponent';
import { ContactInfoComponent } from './sections/ContactInfoComponent';
import { ControlButtonsComponent } from './sections/ControlButtonsComponent';
import { HeaderComponent } from './sections/HeaderComponent';
import { TagsComponent } from './sections/TagsComponent';

export function AgencyPage({ agency }: AgencyProps) {
  const dispatch = useAppDispatch();
  // A refresh can run while the old record stays on show, so the page is drawn in full and only
  // the frame learns that it is busy.
  const isBusy = useAppSelector((state) => state.agency.view.isFetching);
  // Both rights are asked for on every render, outside the JSX conditions, because hooks must run
  // in the same order each time.
  const mayManage = useMay('manage', agency);
  const mayReport = useMay('report', agency);
  // Only the first number is used. A missing or empty list gives undefined, which leaves out the
  // call bar and also tells the report link that there is none, so the two have to follow the same
  // value.
  const number = agency.phone_numbers?.[0]?.phone_number;
  // The description falls back with || so that an empty text gets the substitute sentence as well,
  // while the name uses ?? and only replaces a missing one. The button for all homes passes no id,
  // because the list screen takes the agency on show from the store.
  return (
    <ProfileFrame
      isBusy={isBusy}
      callBar={!!number && <CallBar number={number} takesMessages={false} />}
      report={
        mayReport && (
          <ErrorReportComponent
            reportType="agencies"
            text="گزارش اشکال آژانس املاک"
            signInText="جهت ثبت گزارش مشکل برای آژانس املاک باید ثبت نام کرده یا به حساب کاربری خود وارد شوید."
            hasCallBar={!!number}
          />
        )
      }
    >
      <HeaderComponent agency={agency}>
        <ControlButtonsComponent agency={agency} />
      </HeaderComponent>
      <TagsComponent agency={agency} />
      <AgencyRegionsComponent agency={agency} />
      <AgentsListComponent agency={agency} />
      <OfferedHomes
        title="آگهی های این آژانس"
        by={agency}
        homes={agency.advertisements ?? []}
        onSeeAll={() => dispatch(createNavigate('AgencyAdvertisementList'))}
      />
      <AboutCard
        title={`درباره ${agency.name ?? ''}`}
        code={`کد آژانس: ${agency.id}`}
        text={agency.description || 'توضیحات بیشتری درباره این آژانس ثبت نشده است'}
      />
      <ContactInfoComponent agency={agency} />
      {mayManage && (
        <View style={styles.transfer}>
          {/* The server has no call for it. */}
          <PillButton label="انتقال مدیریت آژانس" width={200} color={colors.red} />
        </View>
      )}
    </ProfileFrame>
  );
}

const styles = StyleSheet.create({ transfer: { marginVertical: 10, alignItems: 'center' } });
