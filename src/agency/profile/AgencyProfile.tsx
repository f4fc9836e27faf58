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

/** The profile of whichever agency was opened here last. Whoever opens it has asked for its record already. */
export default function AgencyProfile() {
  const dispatch = useAppDispatch();
  const shown = useRecordOnShow(agencyOnShow);

  // A part of the record is about its viewer, who may sign in on a page above.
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
