/*
 * Chooses the buttons under an agent's profile from three separate rights of the viewer: upgrading
 * and editing, cooperating, and recommending. The cooperation and recommendation buttons get
 * functions that build a request from the agent as last rendered, so a new record in the store
 * changes what the next press sends.
 */
import { useAppDispatch } from '../../../core/store/store';
import { CooperationButton } from '../../../kit/profile/CooperationButton';
import { EdgeButton } from '../../../kit/profile/EdgeButton';
import { RecommendButton } from '../../../kit/profile/RecommendButton';
import { paymentNavigateByType } from '../../../payment/actions';
import type { AgentProps } from '../../actions';
import { useMay } from '../../rights';
import { requestAgencyCooperation, requestAgentSuggest } from '../requests';
import { EditButtonComponent } from './EditButtonComponent';

/** The viewer's buttons. An agency's manager has the cooperation in the middle and the recommendation in the corner. */
export function ControlButtonsComponent({ agent }: AgentProps) {
  const dispatch = useAppDispatch();
  const mayManage = useMay('manage', agent);
  const mayCooperate = useMay('cooperate', agent);
  const mayRecommend = useMay('recommend', agent);
  // A cooperation of null still gives a button; only undefined leaves it out. The recommendation
  // takes the corner by the right alone, so it doesn't move once the full record brings the
  // cooperation.
  return (
    <>
      {mayManage && (
        <>
          <EdgeButton
            color="red"
            text="ارتقاء عضویت"
            onPress={() => dispatch(paymentNavigateByType('agent', agent.id, 'Packages'))}
          />
          <EditButtonComponent />
        </>
      )}
      {/* An item of a list doesn't contain the state of the cooperation. */}
      {mayCooperate && agent.cooperation !== undefined && (
        <CooperationButton
          side="agency"
          cooperation={agent.cooperation}
          change={(action) => requestAgencyCooperation(agent, action)}
        />
      )}
      {mayRecommend && (
        <RecommendButton
          of={agent}
          place={mayCooperate ? 'corner' : 'middle'}
          toggle={() => requestAgentSuggest(agent)}
        />
      )}
    </>
  );
}
