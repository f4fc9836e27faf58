import type { AgencyItem } from '../../agency/types';
import { ExploreAgencyCardComponent } from '../../explore/agencies/ExploreAgencyCardComponent';
import { getDateDiffText } from '../../rules/times';

/** The agency's card with its time on the marketplace and the number of homes on offer. */
export const AgencyListCardComponent = ({ data }: { data: AgencyItem }) => (
  <ExploreAgencyCardComponent
    data={data}
    note={`${getDateDiffText(data.created_at)} در وارنو `}
    footnote={`${data.number_of_rent_advertisements + data.number_of_sale_advertisements} آگهی`}
  />
);
