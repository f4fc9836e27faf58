import type { RecordOnShow } from '../core/navigation/recordOnShow';
import type { Thunk } from '../core/store/store';
import { type ShownAgent, viewAgent } from './actions';
import { requestFetchAgentAction } from './requests';

/** Shows an agent again as they were, and soon as they are now: answers about them may have passed the page by. */
const showAgain =
  (agent: ShownAgent): Thunk =>
  (dispatch) => {
    dispatch(viewAgent(agent));
    dispatch(requestFetchAgentAction(agent, { isQuiet: true }));
  };

/** For the profile and the pages of its reviews alike. */
export const agentOnShow: RecordOnShow<ShownAgent> = { read: ({ agent }) => agent.view.agent, putBack: showAgain };
