import type { StoreState } from '../../core/store/store';

const delay = 120_000;

/** Whether the requests tab has a badge: for users who have searched with filters, but have no request yet. */
export function showsRequestBadge({ user, config }: StoreState['auth'], now: number): boolean {
  if (user?.has_request || user?.is_agent) return false;
  return config.showRequestBadge || (config.filterSetAt !== null && now - config.filterSetAt > delay);
}
