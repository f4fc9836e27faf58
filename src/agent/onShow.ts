import type { RecordOnShow } from '../core/navigation/recordOnShow';
import type { Thunk } from '../core/store/store';
import { type ShownAgent, viewAgent } from './actions';
import { requestFetchAgentAction } from './requests';

/** Puts an agent back on show. Answers about them were dropped in the meantime, so a newer copy is fetched. */
const showAgain =
  (agent: ShownAgent): Thunk =>
  (dispatch) => {
    dispatch(viewAgent(agent));
    dispatch(requestFetchAgentAction(agent, { isQuiet: true }));
  };

/** Used by the profile and by the pages of its reviews. */
export const agentOnShow: RecordOnShow<ShownAgent> = { read: ({ agent }) => agent.view.agent, putBack: showAgain };
