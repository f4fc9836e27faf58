import type { AgentItem } from '../types';
import { AgentCard } from './AgentCard';

/** The agent's card with the number of homes on offer. */
export const AgentListCardComponent = ({ data }: { data: AgentItem }) => (
  <AgentCard data={data} footnote={`${data.number_of_rent_advertisements + data.number_of_sale_advertisements} آگهی`} />
);
