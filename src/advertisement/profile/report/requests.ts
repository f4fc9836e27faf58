import { serverRequest } from '../../../core/http/request';
import { reportTypes } from '../../../core/store/public';
import type { StoreState } from '../../../core/store/store';
import type { ReportKind } from '../../../reference/reportReasons';
import { shownAdvertisement } from '../../reducer';

interface Subject {
  /** What is reported, in the title of the screen. */
  word: string;
  path: string;
  idOnShow: (state: StoreState) => number | undefined;
}

export const reportSubjects: Record<ReportKind, Subject> = {
  advertisement: { word: 'آگهی', path: '/api/advertisement', idOnShow: (state) => shownAdvertisement(state)?.id },
  agents: { word: 'صفحه مشاور', path: '/api/user/agent', idOnShow: ({ agent }) => agent.view.agent?.id },
  agencies: { word: 'آژانس', path: '/api/agency', idOnShow: ({ agency }) => agency.view.agency?.id },
  requests: {
    word: 'درخواست',
    path: '/api/request',
    idOnShow: ({ request }) => request.show_request.request_profile?.id,
  },
};

interface ReportBody {
  report_item_ids: number[];
  message: string;
}

/** Reports the record with this id. `onSent` runs once the server has stored the report, even if that takes a retry. */
export const reportAction = (reportType: ReportKind, id: number, body: ReportBody, onSent: () => void) =>
  serverRequest({
    method: 'post',
    path: `${reportSubjects[reportType].path}/${id}/report`,
    types: reportTypes,
    body,
    staysOnScreen: true,
    then: onSent,
  });
