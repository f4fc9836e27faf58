import { colors } from '../kit/theme/colors';
import type { AgencyItem } from './types';

type Active = Pick<AgencyItem, 'is_active'>;

/** Whether an agent may found an agency: the one that he manages, if any, is not active. */
export const canCreateAgency = (agent: { manage_agencies?: Active[] | null }) => !agent.manage_agencies?.[0]?.is_active;

export const getActiveManagingAgency = <A extends Active>(agencies: A[] | null | undefined): A | null | undefined =>
  agencies?.length ? agencies.find((agency) => agency.is_active) : null;

/** The state of the cooperation between an agent and an advertisement's owner, as the owner is told. */
export function getAdvertisementAgentCooperationStatusText({
  is_accepted_by_agent: byAgent,
  is_accepted_by_owner: byOwner,
}: Record<'is_accepted_by_agent' | 'is_accepted_by_owner', boolean | 0 | 1>): { text: string; color: string } {
  if (byAgent && byOwner) return { text: 'فعال', color: colors.green };
  if (byAgent) return { text: 'در انتظار تائید شما', color: colors.orange };
  if (byOwner) return { text: 'در انتظار تائید مشاور', color: colors.orange };
  return { text: '-', color: '#fff' };
}
