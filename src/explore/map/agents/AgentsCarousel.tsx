/*
 * Shows the store's agents at the foot of the map and opens their list when one is pressed. They
 * appear only when the map is zoomed in far enough, no home is selected and draw mode is off.
 */
import { useAppSelector } from '../../../core/store/store';
import { routes } from '../../../reference/explorePaths';
import { maxZoomLevel } from '../../../reference/places/geometry';
import { useTabHistory } from '../../history';
import { useHasSelection } from '../selection';
import { AgentAvatars } from './AgentAvatars';
import { AgentsColumn } from './AgentsColumn';

/** The agents who work in the area that the map shows. */
export function AgentsCarousel() {
  const { push } = useTabHistory();
  const agents = useAppSelector(({ r }) => r.agent.view.agents.data);
  // Compared inside the selector, so its result changes only when the zoom crosses the limit.
  const isNear = useAppSelector(({ r }) => r.map.center_location.zoom >= maxZoomLevel);
  const isDrawMode = useAppSelector(({ r }) => r.map.is_draw_mode);
  const runs = useAppSelector(({ r }) => r.user.number_of_runs);
  const hasSelection = useHasSelection();
  // Hidden by a prop, not unmounted, so the hint's timer goes on.
  return (
    <AgentsColumn isShown={isNear && !hasSelection && !isDrawMode} runs={runs}>
      <AgentAvatars agents={agents} onPress={() => push(routes.main_tabs.explore.agent_agency_list._)} />
    </AgentsColumn>
  );
}
