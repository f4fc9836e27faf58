/*
 * Connects the shared agency list to the `agency.view` state, to the request of this folder and to
 * its card.
 */
import type { AgencyItem } from '../../agency/types';
import { useAppSelector } from '../../core/store/store';
import { AgencySearchList } from '../../explore/agencies/AgencySearchList';
import { AgencyListCardComponent } from './AgencyListCardComponent';
import { sendAgencyFilterRequest } from './requests';

/**
 * This object and `renderCard` live outside the component, so the list gets the same references at
 * each render.
 */
const opening = { order: 'our_suggestion' };
const renderCard = (agency: AgencyItem) => <AgencyListCardComponent data={agency} />;

export function AgencyListTabComponent() {
  const { agencies, filters } = useAppSelector(({ agency }) => agency.view);
  return (
    <AgencySearchList
      agencies={agencies}
      filters={filters}
      search={sendAgencyFilterRequest}
      opening={opening}
      renderItem={renderCard}
    />
  );
}
