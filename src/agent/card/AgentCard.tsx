/*
 * Fits an agent record to the card that agents and agencies share, and opens the agent's profile
 * on a press. The membership caption follows `is_union_member`, which is independent of the
 * `is_verified` mark. A missing review count is shown as 0.
 */
import { useAppDispatch } from '../../core/store/store';
import { AgentAgencyCard } from '../../kit/cards/AgentAgencyCard';
import { images } from '../../kit/pictures/images';
import { fullName } from '../../rules/names';
import { createViewAgentProfileAction } from '../requests';
import type { AgentItem } from '../types';

interface AgentCardProps {
  data: AgentItem;
  /** The text in the card's last row. */
  footnote?: string;
}

/** An agent in a list. A press opens the profile. */
export function AgentCard({ data: agent, footnote }: AgentCardProps) {
  // The press hands over the whole list item rather than its id, as an agent on show may be a list
  // item until the full record is loaded.
  const dispatch = useAppDispatch();
  return (
    <AgentAgencyCard
      kind="مشاور"
      picturePath={agent.user.display_picture_path}
      placeholder={images.agent.agent_profile}
      name={fullName(agent.user)}
      isVerified={agent.is_verified}
      rate={agent.average_overall_rate}
      rateNote={`(${agent.number_of_reviews ?? 0} نظر)`}
      tier={agent.package_title}
      membership={agent.is_union_member ? 'عضو اتحادیه' : 'مشاور املاک'}
      suggestions={agent.number_of_suggestions}
      isSuggested={agent.is_suggested}
      footnote={footnote}
      onPress={() => dispatch(createViewAgentProfileAction(agent))}
    />
  );
}
