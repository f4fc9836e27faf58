import { useEffect, useRef, useState } from 'react';
import { fetchUserDataRequest } from '../account/requests';
import { createIncreaseNumberOfRunsAction, setFilterSetAt, setShowRequestBadge } from '../core/session/actions';
import { type Thunk, useAppDispatch, useAppSelector, useAppStore } from '../core/store/store';
import { createIncreaseNumberOfRuns } from '../explore/account';
import { createResetFiltersActions } from '../explore/filters/actions';
import { hasFilters, persistTemporaryFilters } from '../explore/filters/apply';
import { loadable } from '../kit/loading/loadable';
import { onOwnLink, startingLink } from '../platform/sharing/links';
import { buildNumber } from '../platform/shell/device';
import { hideSplash } from '../platform/shell/splash';
import { apiVersionRequest, updateLevel } from './appVersion';
import { handleOpenURL } from './links';
import { prepareNoInternet } from './NoInternetComponent';
import { RootNavigatorComponent } from './navigation/RootNavigatorComponent';

const UpdateModal = loadable(async () => ({ default: (await import('./UpdateModal')).UpdateModal }));

/** Resets the explore filters and updates the counters at every cold start. */
const startRun = (): Thunk => (dispatch, getState) => {
  dispatch(createResetFiltersActions());
  dispatch(setFilterSetAt(null));
  dispatch(setShowRequestBadge(false));
  dispatch(persistTemporaryFilters());
  if (hasFilters(getState())) dispatch(setFilterSetAt(Date.now()));
  dispatch(createIncreaseNumberOfRunsAction());
  dispatch(createIncreaseNumberOfRuns());
};

/** Runs the tasks of a cold start, and asks for an update when the running build is no longer the newest. */
export function AppGateComponent() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const version = useAppSelector((state) => state.app_gate.app_version);
  const fetchedAt = useAppSelector((state) => state.auth.user?.fetched_at);
  const lastFetchedAt = useRef(fetchedAt);
  const [isDone, setIsDone] = useState(false);

  useEffect(() => {
    hideSplash();
    // Not in the navigator, which is mounted again after an update notice: the link must be followed only once.
    startingLink().then((link) => dispatch(handleOpenURL(link)));
    dispatch(apiVersionRequest()).then(prepareNoInternet);
    dispatch(startRun());
    if (getState().auth.accessToken) dispatch(fetchUserDataRequest(false, false, { isQuiet: true }));
    if (!getState().auth.user) setIsDone(true);
  }, [dispatch, getState]);

  useEffect(() => onOwnLink((link) => dispatch(handleOpenURL(link))), [dispatch]);

  // The stored user has been refreshed when a record that was fetched later replaces it.
  useEffect(() => {
    const before = lastFetchedAt.current;
    lastFetchedAt.current = fetchedAt;
    if (before && fetchedAt && fetchedAt > before) setIsDone(true);
  }, [fetchedAt]);

  return isDone && updateLevel(version, buildNumber()) ? <UpdateModal /> : <RootNavigatorComponent />;
}
