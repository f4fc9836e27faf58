import { fetchUserDataRequest } from '../../account/requests';
import { readAgent } from '../../core/http/readers';
import { mayHaveArrived, serverRequest } from '../../core/http/request';
import { saveOnNewest } from '../../core/http/saveOnNewest';
import { type Draft, isDraftOnTop, onDraft } from '../../core/navigation/drafts';
import type { Thunk } from '../../core/store/store';
import { uploadOf } from '../../kit/pictureChoice/formPicture';
import type { Agent } from '../types';
import { agentStored, createAgentTypes, updateAgentTypes } from './actions';
import { type AgentForm, bodyOf, formOf } from './agentForm';

/** Fetches the user's record, which contains the saved agent, and leads home if the form is still on top. */
const showSaved =
  (draft: Draft): Thunk =>
  (dispatch, getState) => {
    dispatch(fetchUserDataRequest(true, isDraftOnTop(getState(), draft)));
  };

/** What follows once the agent is saved: the new pictures are uploaded, and the home tabs are opened. */
const sequelOf = ({ id_card, agent_id_card }: Partial<AgentForm>, agentId: number | '{0}', draft: Draft) => ({
  followUps: uploadOf(id_card, `/api/user/agent/${agentId}/upload/id-card`, 'id_card').concat(
    uploadOf(agent_id_card, `/api/user/agent/${agentId}/upload/agent-license-card`, 'agent_license_card'),
  ),
  then: () => showSaved(draft),
});

/** Makes the user an agent. After a failure the agent may exist all the same: the next try must not make another. */
export const createAgent = (form: AgentForm) =>
  onDraft('agent', (draft) =>
    serverRequest({
      ...sequelOf(form, '{0}', draft),
      method: 'post',
      path: '/api/user/agent',
      types: createAgentTypes,
      body: bodyOf(form, null),
      onFailure: (failure, error) => (dispatch) => {
        const { firstAnswer, reason } = failure;
        if (firstAnswer) dispatch(agentStored(firstAnswer.id));
        const isUnknown = mayHaveArrived(failure, error) || error?.status === 403;
        if (isUnknown || (firstAnswer && reason === 'refused')) {
          dispatch(fetchUserDataRequest(false, false, { isQuiet: true }));
        }
      },
    }),
  );

/** Saves the fields that the user has changed, and leaves the others as the server has them. */
export const updateAgent = (edits: Partial<AgentForm>, agentId: number) =>
  onDraft('agent', (draft) => {
    const path = `/api/user/agent/${agentId}`;
    // This reads the pictures now, since their copies on the device are deleted when the form closes.
    const sequel = sequelOf(edits, agentId, draft);
    return saveOnNewest(path, readAgent, updateAgentTypes, (newest: Agent) =>
      serverRequest({
        ...sequel,
        method: 'put',
        path,
        types: updateAgentTypes,
        body: bodyOf({ ...formOf(newest), ...edits }, newest),
      }),
    );
  });
