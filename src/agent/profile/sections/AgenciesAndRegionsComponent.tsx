/*
 * Puts the agent's regions and a card for each of the agent's agencies into one section, and
 * closes it with a link for adding a workplace if the viewer has that right.
 */
import { createNavigateToStoreAgencyAction } from '../../../agency/requests';
import { useAppDispatch } from '../../../core/store/store';
import { LinkButton } from '../../../kit/buttons/LinkButton';
import { ServiceArea } from '../../../kit/profile/ServiceArea';
import type { AgentProps } from '../../actions';
import { useMay } from '../../rights';
import { WorkplaceCardComponent } from './WorkplaceCardComponent';

export function AgenciesAndRegionsComponent({ agent }: AgentProps) {
  const dispatch = useAppDispatch();
  // The link depends on this right alone, so it also appears for an agent without agencies.
  const mayAdd = useMay('addWorkplace', agent);
  return (
    <ServiceArea title="محل کار ثابت و محدوده فعالیت:" regions={agent.regions}>
      {agent.agencies?.map((agency) => (
        <WorkplaceCardComponent key={agency.id} agency={agency} />
      ))}
      {mayAdd && (
        <LinkButton text="افزودن محل کار ثابت" sign="+" onPress={() => dispatch(createNavigateToStoreAgencyAction())} />
      )}
    </ServiceArea>
  );
}
