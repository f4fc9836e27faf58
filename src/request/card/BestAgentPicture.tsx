import type { AgentItem } from '../../agent/types';
import { ImageCatalogue } from '../../kit/pictures/images';
import { RoundPicture } from '../../kit/pictures/RoundPicture';

/** An agent without a rate comes before every rated one. */
const rankOf = ({ average_overall_rate }: AgentItem) => average_overall_rate ?? Number.POSITIVE_INFINITY;

/** The picture of the best rated agent among those who have seen a request; of the first, if several are equal. */
export function BestAgentPicture({ agents = [] }: { agents?: AgentItem[] }) {
  const highest = Math.max(...agents.map(rankOf));
  const best = agents.find((agent) => rankOf(agent) === highest);
  return <RoundPicture path={best?.user.display_picture_path} placeholder={ImageCatalogue.agentProfile} size={32} />;
}
