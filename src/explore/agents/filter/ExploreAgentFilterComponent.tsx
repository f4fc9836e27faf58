/*
 * Connects the filter page to the store and to the tab's history.
 */
import { createResetFiltersAction } from '../../../agent/search/actions';
import { useAppDispatch, useAppSelector } from '../../../core/store/store';
import { useTabHistory } from '../../history';
import { sendAgentFilterRequest } from '../requests';
import { AgentFilterPage } from './AgentFilterPage';

/** Each choice changes the stored filters at once. The button at the foot searches with them. */
export function ExploreAgentFilterComponent() {
  const dispatch = useAppDispatch();
  const { goBack } = useTabHistory();
  const filters = useAppSelector(({ r }) => r.agent.view.filters);
  const search = () => {
    dispatch(sendAgentFilterRequest());
    goBack();
  };
  // The reset must come before the search, because the request reads the filters from the store
  // when it is dispatched. In the reverse order it would still send the old choices.
  const clear = () => {
    dispatch(createResetFiltersAction(false, false));
    search();
  };
  return <AgentFilterPage filters={filters} onChange={dispatch} onConfirm={search} onClear={clear} onBack={goBack} />;
}
