/*
 * Shows the avatars of the found agents beside the map while `canSearch` holds; pressing them
 * opens the agent list.
 */
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AgentAvatars } from '../../explore/map/agents/AgentAvatars';
import { AgentsColumn } from '../../explore/map/agents/AgentsColumn';
import { canSearch } from '../search/selectors';

/** The agents of the searched area. Each new list starts at its middle agent. */
export function AgentListCarouselComponent() {
  const dispatch = useAppDispatch();
  const agents = useAppSelector(({ agent }) => agent.view.agents.data);
  const runs = useAppSelector(({ auth }) => auth.config.numberOfRuns);
  const isVisible = useAppSelector(canSearch);
  // The joined ids serve as key, such as "4,7". Other ids mount the avatars anew, which resets
  // their position, while a new array with the same ids keeps it.
  return (
    <AgentsColumn isShown={isVisible} runs={runs}>
      <AgentAvatars
        key={agents.map(({ id }) => id).join()}
        agents={agents}
        isNobodyPressable
        onPress={() => dispatch(createNavigate('AgentAgencyList'))}
      />
    </AgentsColumn>
  );
}
