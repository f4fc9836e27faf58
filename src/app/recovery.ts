import { shownAdvertisement } from '../advertisement/reducer';
import { advertisementShowRequest } from '../advertisement/requests';
import { requestFetchAgency } from '../agency/requests';
import { requestFetchAgentAction } from '../agent/requests';
import type { RouteName } from '../core/navigation/routes';
import type { StoreState, Thunk } from '../core/store/store';
import { requestStatistic } from '../request/matches/requests';
import { loadRequestProfile } from '../request/profile/requests';

const reload =
  (
    read: (state: StoreState) => { id: number } | null,
    fetch: (id: number) => Thunk<Promise<unknown>>,
  ): Thunk<unknown> =>
  (dispatch, getState) => {
    const record = read(getState());
    return record && dispatch(fetch(record.id));
  };

const reloadHome = reload(shownAdvertisement, (id) => advertisementShowRequest(id, false));

/** What fetches the record of a page anew: one that it failed to render would make it fail again. */
export const recordReloads: Partial<Record<RouteName, Thunk<unknown>>> = {
  AdvertisementProfile: reloadHome,
  AdvertisementProfileImageGallery: reloadHome,
  ManageAdvertisementProfile: reloadHome,
  AgentProfile: reload(
    ({ agent }) => agent.view.agent,
    (id) => requestFetchAgentAction({ id }),
  ),
  AgencyProfile: reload(({ agency }) => agency.view.agency, requestFetchAgency),
  RequestStatistics: reload(({ request }) => request.view.view_request, requestStatistic),
  RequestProfile: (dispatch, getState) => {
    const { path } = getState().request.show_request;
    return path && dispatch(loadRequestProfile(path));
  },
};
