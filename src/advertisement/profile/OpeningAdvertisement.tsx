import { useCallback, useEffect, useState } from 'react';
import { topRoute } from '../../core/navigation/stack';
import { type StoreState, useAppSelector, useAppStore } from '../../core/store/store';
import { AbsoluteView } from '../../kit/layout/AbsoluteView';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { onBackButton } from '../../platform/shell/backButton';
import { shownAdvertisement } from '../reducer';
import { cancelShowRequest } from '../requests';
import { ProfileSkeleton } from './ProfileSkeleton';

/** A quick answer opens the page without a flash of this one. */
const patience = 200;

/** An edit opens above the page of its home, which stays in sight. */
const isOnItsPage = (state: StoreState) =>
  topRoute(state).routeName === 'ManageAdvertisementProfile' &&
  shownAdvertisement(state)?.id === state.advertisement.view.openingId;

/** Lies over the app from the press that opens a home until the home has come. Going back calls it off. */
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
    // The page's script comes along with its home.
    import('./ProfileComponent').catch(() => {});
    const timer = setTimeout(() => setIsSlow(true), patience);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (!isSlow) return;
    return onBackButton(() => {
      // A home that has just come is on show before this is taken away: then the press is meant for its page.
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
