/*
 * Translates an agency's record into the props of the card that agents and agencies share, and
 * opens the agency on a press.
 */
import { createViewAgencyAction } from '../../agency/requests';
import type { AgencyItem } from '../../agency/types';
import { useAppDispatch } from '../../core/store/store';
import { AgentAgencyCard } from '../../kit/cards/AgentAgencyCard';
import { images } from '../../kit/pictures/images';

/**
 * The tiers that count as a title of their own. For other packages, null included, the card may
 * tell the membership instead.
 */
const hasTierTitle = ({ package_title }: AgencyItem) => package_title === 'Gold' || package_title === 'Pro';

interface AgencyCardProps {
  data: AgencyItem;
  /** Beside the tier, in the place of the manager's membership. */
  note?: string;
  /** In the card's last row. */
  footnote?: string;
}

/**
 * A `note` wins over the membership, and since `??` skips only null and undefined, an empty one
 * does so too. Without a note, the membership shows only for a package without a title whose
 * manager is a union member; a missing manager counts as none. A missing number of agents is shown
 * as 0.
 */
export function ExploreAgencyCardComponent({ data: agency, note, footnote }: AgencyCardProps) {
  const dispatch = useAppDispatch();
  return (
    <AgentAgencyCard
      kind="آژانس"
      picturePath={agency.logo_path}
      placeholder={images.agency.profile}
      name={agency.name}
      rate={agency.overall_rate}
      rateNote={`میانگین امتیاز ${agency.number_of_agents ?? 0} مشاور`}
      tier={agency.package_title}
      membership={note ?? (!hasTierTitle(agency) && agency.manager?.is_union_member ? 'عضو اتحادیه' : null)}
      suggestions={agency.number_of_suggestions}
      isSuggested={agency.is_suggested}
      footnote={footnote}
      onPress={() => dispatch(createViewAgencyAction(agency.id))}
    />
  );
}
