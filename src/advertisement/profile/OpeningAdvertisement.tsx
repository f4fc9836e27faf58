import { useCallback, useEffect, useState } from 'react';
import { topRoute } from '../../core/navigation/stack';
import { type StoreState, useAppSelector, useAppStore } from '../../core/store/store';
import { AbsoluteView } from '../../kit/layout/AbsoluteView';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { onBackButton } from '../../platform/shell/backButton';
import { shownAdvertisement } from '../reducer';
import { cancelShowRequest } from '../requests';
import { ProfileSkeleton } from './ProfileSkeleton';

/** In milliseconds. If the answer is quicker, this page is not shown, so that it doesn't flash up. */
const patience = 200;

/** Whether an edit is being opened: its loader lies over the page of the home, which stays visible. */
const isOnItsPage = (state: StoreState) =>
  topRoute(state).routeName === 'ManageAdvertisementProfile' &&
  shownAdvertisement(state)?.id === state.advertisement.view.openingId;

/** Covers the app while a home is fetched that the user has opened. Going back cancels the request. */
export function OpeningAdvertisement() {
  const id = useAppSelector((state) => state.advertisement.view.openingId);
  return id === null ? null : <Opening key={id} />;
}

function Opening() {
  const isEdit = useAppSelector(isOnItsPage);
  const { dispatch, getState } = useAppStore();
  const [isSlow, setIsSlow] = useState(false);
  const callOff = useCallback(() => dispatch(cancelShowRequest()), [dispatch]);
  useEffect(() => {
    // Loads the code of the page at the same time as the home.
    import('./ProfileComponent').catch(() => {});
    const timer = setTimeout(() => setIsSlow(true), patience);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (!isSlow) return;
    return onBackButton(() => {
      // The home has come, but this component is not unmounted yet: the page of the home handles the press.
      if (getState().advertisement.view.openingId === null) return false;
      callOff();
      return true;
    });
  }, [isSlow, callOff, getState]);
  if (isEdit) return <FullScreenLoaderComponent isVisible={isSlow} />;
  return (
    isSlow && (
      <AbsoluteView.FullScreen>
        <ProfileSkeleton onClose={callOff} />
      </AbsoluteView.FullScreen>
    )
  );
}
