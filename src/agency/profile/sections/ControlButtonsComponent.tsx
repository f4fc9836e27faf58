/*
 * Turns the viewer's rights on an agency into buttons: upgrade and edit for its manager,
 * cooperation for another agent, and two forms of the recommend button. The rights are read from
 * the signed-in user in the store, so a sign-in or sign-out changes the buttons without new props.
 */
import { useAppDispatch } from '../../../core/store/store';
import { CooperationButton } from '../../../kit/profile/CooperationButton';
import { EdgeButton } from '../../../kit/profile/EdgeButton';
import { EditButton } from '../../../kit/profile/EditButton';
import { RecommendButton } from '../../../kit/profile/RecommendButton';
import { paymentNavigateByType } from '../../../payment/actions';
import type { AgencyProps } from '../../actions';
import { createNavigateToUpdateAgencyAction } from '../../form/edit';
import { useMay } from '../../rights';
import { requestAgencySuggest, requestAgentCooperation } from '../requests';

/** What the viewer can do about the agency. */
export function ControlButtonsComponent({ agency }: AgencyProps) {
  const dispatch = useAppDispatch();
  const mayManage = useMay('manage', agency);
  const mayCooperate = useMay('cooperate', agency);
  // With a manager present, a guest gets only `recommend`, and an agent other than the manager
  // gets `like` and `cooperate`. Without a manager, a guest gets both `recommend` and `like`.
  const mayRecommend = useMay('recommend', agency);
  const mayLike = useMay('like', agency);
  const upgrade = () => dispatch(paymentNavigateByType('agency', agency.id, 'Packages'));
  // Returns the request instead of dispatching it, unlike `upgrade`. The `change` callback below
  // hands its result to the button in the same way.
  const toggle = () => requestAgencySuggest(agency);
  return (
    <>
      {mayManage && <EdgeButton color="red" text="ارتقاء عضویت آژانس" onPress={upgrade} />}
      {mayManage && <EditButton onPress={() => dispatch(createNavigateToUpdateAgencyAction(agency))} />}
      {mayCooperate && (
        <CooperationButton
          side="agent"
          cooperation={agency.cooperation}
          change={(action) => requestAgentCooperation(agency, action)}
        />
      )}
      {mayRecommend && <RecommendButton of={agency} toggle={toggle} />}
      {mayLike && <RecommendButton of={agency} place="corner" toggle={toggle} />}
    </>
  );
}
