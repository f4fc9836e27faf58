/*
 * Lays out an agent's profile by handing one record to a series of sections inside a common frame.
 * The record comes from the caller, which may be the profile of an opened agent or the user's own
 * tab; from the store the page takes only whether something is being fetched. The rights of the
 * viewer towards this agent decide whether the call bar and the report appear.
 */
import { useAppSelector } from '../../core/store/store';
import { CallBar } from '../../kit/buttons/CallBar';
import { ErrorReportComponent } from '../../kit/buttons/ErrorReportComponent';
import { ProfileFrame } from '../../kit/profile/ProfileFrame';
import type { AgentProps } from '../actions';
import { ReviewsComponent } from '../reviews/ReviewsComponent';
import { useMay } from '../rights';
import { AboutAgentComponent } from './sections/AboutAgentComponent';
import { AdvertisementsComponent } from './sections/AdvertisementsComponent';
import { AgenciesAndRegionsComponent } from './sections/AgenciesAndRegionsComponent';
import { ControlButtonsComponent } from './sections/ControlButtonsComponent';
import { HeaderComponent } from './sections/HeaderComponent';
import { LanguagesComponent } from './sections/LanguagesComponent';
import { NavigationComponent } from './sections/NavigationComponent';
import { TagsComponent } from './sections/TagsComponent';

const ReportComponent = () => (
  <ErrorReportComponent
    reportType="agents"
    text="گزارش مشاور"
    signInText="جهت ثبت گزارش مشکل برای مشاور باید ثبت نام کرده یا به حساب کاربری خود وارد شوید."
  />
);

/** The page of an agent. It also works with an item of a list, and then leaves out what only the whole record has. */
export function AgentPage({ agent, isTab = false }: AgentProps & { isTab?: boolean }) {
  // Both flags count, because the user's own tab can draw its agent from the user's record as well
  // as from the one on show.
  const isBusy = useAppSelector((state) => state.auth.isFetching || state.agent.view.isFetching);
  // The rights are hooks, so they are asked on each render, before the layout, and not inside its
  // conditions.
  const mayCall = useMay('call', agent);
  const mayReport = useMay('report', agent);
  return (
    <ProfileFrame
      isBusy={isBusy}
      report={mayReport && <ReportComponent />}
      callBar={mayCall && <CallBar number={agent.user?.phone_number} />}
    >
      <HeaderComponent agent={agent}>
        <NavigationComponent agent={agent} isTab={isTab} />
        <ControlButtonsComponent agent={agent} />
      </HeaderComponent>
      <TagsComponent agent={agent} />
      <AgenciesAndRegionsComponent agent={agent} />
      <ReviewsComponent agent={agent} />
      <AdvertisementsComponent agent={agent} />
      <LanguagesComponent agent={agent} />
      <AboutAgentComponent agent={agent} />
    </ProfileFrame>
  );
}
