import type { User } from '../account/types';
import { useAppSelector } from '../core/store/store';
import type { Agency } from './types';

/** Null for a guest. */
type Viewer = Pick<User, 'id' | 'is_agent'> | null;

const isManager = (agency: Agency, viewer: Viewer) => viewer !== null && agency.manager?.user.id === viewer.id;

const isOtherAgent = (agency: Agency, viewer: Viewer) => !!viewer?.is_agent && !isManager(agency, viewer);

/** Who may do what on an agency's profile. A control that the viewer may not use is not shown. */
const rights = {
  manage: isManager,
  cooperate: isOtherAgent,
  /** With the button in the middle. A guest is asked to sign up first. */
  recommend: (_, viewer) => !viewer?.is_agent,
  /** The same with the small button in the corner. */
  like: (agency, viewer) => !agency.manager || isOtherAgent(agency, viewer),
  report: (agency) => agency.is_verified === true && agency.is_active,
} satisfies Record<string, (agency: Agency, viewer: Viewer) => boolean>;

/** Whether the signed-in user, or the guest, has the right. */
export const useMay = (right: keyof typeof rights, agency: Agency) =>
  useAppSelector(({ auth }) => rights[right](agency, auth.user));
