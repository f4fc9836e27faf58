/*
 * Feeds the shared agency list with the search tab's own results and filters, and with the request
 * that refills them.
 */
import type { AgencyItem } from '../../agency/types';
import { useAppSelector } from '../../core/store/store';
import { AgencySearchList } from './AgencySearchList';
import { ExploreAgencyCardComponent } from './ExploreAgencyCardComponent';
import { sendAgencyFilterRequest } from './requests';

/**
 * Stands outside the component so that the list receives the same function on each render.
 */
const renderCard = (agency: AgencyItem) => <ExploreAgencyCardComponent data={agency} />;

export function ExploreAgencyListComponent() {
  const { list, filters } = useAppSelector(({ r }) => r.agency.view);
  return (
    <AgencySearchList agencies={list} filters={filters} search={sendAgencyFilterRequest} renderItem={renderCard} />
  );
}
