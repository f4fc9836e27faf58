import { advertisementShowRequest } from '../advertisement/requests';
import { createViewAgencyAction } from '../agency/requests';
import { createViewAgentProfileAction } from '../agent/requests';
import { logFailure } from '../core/http/send';
import { readId } from '../core/ids';
import { createNavigate, createNavigateToTab, leadHome } from '../core/navigation/actions';
import type { Action } from '../core/store/actions';
import type { Thunk } from '../core/store/store';
import { openRequestTab } from '../request/refresh';

type Target = (id: number | null) => Action | Thunk<unknown> | null;
const withId =
  (open: (id: number) => Action | Thunk<unknown>): Target =>
  (id) =>
    id === null ? null : open(id);

const listing = withId((id) => advertisementShowRequest(id));

/** What a link opens, by its keyword. Android passes on only the links that are listed in app.config.ts. */
export const linkTargets: Record<string, Target> = {
  listing,
  agent: withId((id) => createViewAgentProfileAction({ id })),
  agency: withId((id) => createViewAgencyAction(id)),
  alert: () => createNavigate('Messages'),
  profile: () => createNavigateToTab('Profile'),
  request: openRequestTab,
  'my-listings': () => createNavigate('MyAdvertisements'),
  'add-listing': () => createNavigateToTab('CreateAdvertisement'),
};
const pushTargets: Record<string, Target> = { listing, request: openRequestTab };

/** Follows a link such as https://host/fa/listing/125 or https://host/agent/2, from outside the app or from a push. */
export const handleOpenURL =
  (link: string | null, isFromPush = false): Thunk =>
  (dispatch) => {
    if (!link) return;
    const [, ...path] = link
      .replace(/^[a-z][a-z\d+.-]*:\/\//i, '')
      .replace(/[?#].*/s, '')
      .split('/');
    if (!path.length) {
      if (!isFromPush) dispatch(leadHome());
      return;
    }
    const targets = isFromPush ? pushTargets : linkTargets;
    // The path begins with a language, except in the links of shared agents and agencies.
    const [keyword, id] = Object.hasOwn(targets, path[0]) ? path : path.slice(1);
    try {
      const action = Object.hasOwn(targets, keyword) && targets[keyword](readId(id));
      if (action) dispatch(action);
    } catch (error) {
      logFailure(error);
    }
  };
