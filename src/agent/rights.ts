import type { User } from '../account/types';
import { canCreateAgency, getActiveManagingAgency } from '../agency/cooperation';
import { useAppSelector } from '../core/store/store';
import type { ShownAgent } from './actions';
import type { Review } from './types';

/** Null for a guest. */
type Viewer = Pick<User, 'id' | 'agent'> | null;

const isInPerson = (agent: ShownAgent, viewer: Viewer) =>
  viewer !== null && (viewer.id === agent.user?.id || viewer.agent?.id === agent.id);

const isOtherManager = (agent: ShownAgent, viewer: Viewer) =>
  !isInPerson(agent, viewer) && !!getActiveManagingAgency(viewer?.agent?.manage_agencies);

export const canAddReview = (_agent: ShownAgent, viewer: Viewer) => viewer !== null && !viewer.agent;

/** Who may do what on an agent's pages. A control that the viewer may not use is not shown. */
const rights = {
  /** Edit the profile, upgrade its package, and see what only the agent themselves may see. */
  manage: isInPerson,
  // Only the user's own record knows which agencies they manage: a fetched agent does not.
  addWorkplace: (agent, viewer) => isInPerson(agent, viewer) && !!viewer?.agent && canCreateAgency(viewer.agent),
  cooperate: isOtherManager,
  /** A guest is asked to sign up first, as for a report and a review. */
  recommend: (agent, viewer) => !isInPerson(agent, viewer),
  call: (agent, viewer) => !isInPerson(agent, viewer),
  report: (agent, viewer) => !!agent.is_verified && (!viewer || (!!viewer.agent && !isInPerson(agent, viewer))),
  review: (agent, viewer) => !viewer || canAddReview(agent, viewer),
} satisfies Record<string, (agent: ShownAgent, viewer: Viewer) => boolean>;

export type Right = keyof typeof rights;

export const may = (viewer: Viewer, right: Right, agent: ShownAgent) => rights[right](agent, viewer);

/** Whether the signed-in user, or the guest, has the right. */
export const useMay = (right: Right, agent: ShownAgent) => useAppSelector(({ auth }) => may(auth.user, right, agent));

export const canEditReview = (review: Review, viewer: Viewer) => viewer !== null && review.user.id === viewer.id;

/** An agent may delete what is written about them. */
export const canDeleteReview = (review: Review, viewer: Viewer) =>
  canEditReview(review, viewer) || viewer?.agent?.id === review.agent_id;

const REGIONS_WITHOUT_PACKAGE = 2;

/** After a change to a smaller package, agents keep their regions. Its limit applies only when they add one. */
export function getMaximumSelectableRegions(viewer: Viewer, selected: { id: number }[]) {
  const agent = viewer?.agent;
  const allowed = agent?.package_title ? agent.number_of_regions : REGIONS_WITHOUT_PACKAGE;
  const addsOne = selected.some((region) => !agent?.regions.some(({ id }) => id === region.id));
  return addsOne ? allowed : Math.max(allowed, selected.length);
}
