import { fetchUserDataRequest } from '../../account/requests';
import { mayHaveArrived, serverRequest } from '../../core/http/request';
import { type Draft, isDraftOnTop, onDraft } from '../../core/navigation/drafts';
import type { Thunk } from '../../core/store/store';
import { uploadOf } from '../../kit/pictureChoice/formPicture';
import { agentStored, createAgentTypes, updateAgentTypes } from './actions';
import type { AgentPayload } from './agentForm';

/** Fetches the user's record, which contains the saved agent, and leads home if the form is still on top. */
const showSaved =
  (draft: Draft): Thunk =>
  (dispatch, getState) => {
    dispatch(fetchUserDataRequest(true, isDraftOnTop(getState(), draft)));
  };

/** What creating and updating share. The pictures are not part of the body: the new ones are uploaded after it. */
const saving = ({ id_card, agent_id_card, ...body }: AgentPayload, agentId: number | '{0}', draft: Draft) =>
  ({
    body,
    followUps: uploadOf(id_card, `/api/user/agent/${agentId}/upload/id-card`, 'id_card').concat(
      uploadOf(agent_id_card, `/api/user/agent/${agentId}/upload/agent-license-card`, 'agent_license_card'),
    ),
    then: () => showSaved(draft),
  }) as const;

/** Makes the user an agent. After a failure the agent may exist all the same: the next try must not make another. */
export const createAgent = (payload: AgentPayload) =>
  onDraft('agent', (draft) =>
    serverRequest({
      ...saving(payload, '{0}', draft),
      method: 'post',
      path: '/api/user/agent',
      types: createAgentTypes,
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

export const updateAgent = (payload: AgentPayload, agentId: number) =>
  onDraft('agent', (draft) =>
    serverRequest({
      ...saving(payload, agentId, draft),
      method: 'put',
      path: `/api/user/agent/${agentId}`,
      types: updateAgentTypes,
    }),
  );
