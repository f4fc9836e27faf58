import { useRef } from 'react';
import { type RecordOnShow, useRecordOnShow } from '../../core/navigation/recordOnShow';
import { useOnTopAgain } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { MissingProfile } from '../../kit/profile/MissingProfile';
import { refreshShownAgency, requestFetchAgency, showAgencyAgain } from '../requests';
import type { Agency, WantedAgency } from '../types';
import { AgencyPage } from './AgencyPage';

const agencyOnShow: RecordOnShow<Agency | WantedAgency> = {
  read: ({ agency: { view } }) => view.agency ?? view.wanted,
  putBack: (shown) => ('isComing' in shown ? requestFetchAgency(shown.id) : showAgencyAgain(shown)),
};

/** The profile of the agency that was opened last. The action that opens it also fetches the record. */
export default function AgencyProfile() {
  const dispatch = useAppDispatch();
  const shown = useRecordOnShow(agencyOnShow);

  // Parts of the record depend on the viewer, so it is fetched again after a sign-in on a page above.
  const viewerId = useAppSelector(({ auth }) => auth.user?.id);
  const fetchedFor = useRef(viewerId);
  useOnTopAgain(() => {
    if (shown && fetchedFor.current !== viewerId) dispatch(refreshShownAgency(shown.id));
    fetchedFor.current = viewerId;
  });

  if (!shown) return <MissingProfile />;
  if (!('isComing' in shown)) return <AgencyPage key={shown.id} agency={shown} />;
  return <MissingProfile onRetry={shown.isComing ? undefined : () => dispatch(requestFetchAgency(shown.id))} />;
}
