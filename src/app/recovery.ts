import { shownAdvertisement } from '../advertisement/reducer';
import { advertisementShowRequest } from '../advertisement/requests';
import { requestFetchAgency } from '../agency/requests';
import { requestFetchAgentAction } from '../agent/requests';
import { createNavigationGoBack } from '../core/navigation/actions';
import type { RouteName } from '../core/navigation/routes';
import { topRoute } from '../core/navigation/stack';
import type { AppStore, StoreState, Thunk } from '../core/store/store';
import type { Recovery } from '../kit/loading/loadable';
import { requestStatistic } from '../request/matches/requests';
import { loadRequestProfile } from '../request/profile/requests';

/** Where a page finds its record in the store, and how to fetch it again. */
interface PageRecord {
  read: (state: StoreState) => unknown;
  reload: Thunk<unknown>;
}

const byId = (
  read: (state: StoreState) => { id: number } | null,
  fetch: (id: number) => Thunk<Promise<unknown>>,
): PageRecord => ({
  read,
  reload: (dispatch, getState) => {
    const record = read(getState());
    return record && dispatch(fetch(record.id));
  },
});

const home = byId(shownAdvertisement, (id) => advertisementShowRequest(id, false));

const pageRecords: Partial<Record<RouteName, PageRecord>> = {
  AdvertisementProfile: home,
  AdvertisementProfileImageGallery: home,
  ManageAdvertisementProfile: home,
  AgentProfile: byId(
    ({ agent }) => agent.view.agent,
    (id) => requestFetchAgentAction({ id }),
  ),
  AgencyProfile: byId(({ agency }) => agency.view.agency, requestFetchAgency),
  RequestStatistics: byId(({ request }) => request.view.view_request, requestStatistic),
  RequestProfile: {
    read: ({ request }) => request.show_request.request_profile,
    reload: (dispatch, getState) => {
      const { path } = getState().request.show_request;
      return path && dispatch(loadRequestProfile(path));
    },
  },
};

/**
 * What can be done about a page that has failed to render: close it, or fetch its record again. It is rendered again
 * only with a new record, since it would fail again with the old one.
 */
export function recoveryOf(routeName: RouteName, key: string, store: AppStore): Recovery {
  const close = routeName === 'Home' ? undefined : () => store.dispatch(createNavigationGoBack(key));
  const record = pageRecords[routeName];
  if (!record) return { close };
  const watch = (onNewRecord: () => void) => {
    let last = record.read(store.getState());
    return store.subscribe(() => {
      const state = store.getState();
      // While another page lies above, a new record belongs to that page.
      if (record.read(state) !== last && topRoute(state).key === key) onNewRecord();
      last = record.read(state);
    });
  };
  return { close, watch, reload: () => store.dispatch(record.reload) };
}
