import { type ComponentType, useEffect, useRef } from 'react';
import { createNavigationGoBack } from '../../core/navigation';
import { useRecordOnShow } from '../../core/recordOnShow';
import { useOnTopAgain } from '../../core/screen';
import { useAppDispatch, useAppSelector } from '../../core/store';
import { FullScreenLoaderComponent } from '../../kit/Indicator';
import { StatusBarLook } from '../../platform/statusBar';
import { cancelShowRequest } from '../requests';
import { MissingAdvertisement } from './MissingAdvertisement';
import { advertisementOnShow } from './onShow';
import { ProfileSkeleton } from './ProfileSkeleton';
import type { SectionProps } from './sections';

/** The home that a visitor's or an owner's page shows, or what stands there without one. */
export function ShownAdvertisement({ Page }: { Page: ComponentType<SectionProps> }) {
  const dispatch = useAppDispatch();
  const advertisement = useRecordOnShow(advertisementOnShow);
  const isFetching = useAppSelector((state) => state.advertisement.view.isFetching);
  const isSignedIn = useAppSelector((state) => state.auth.user !== null);
  useOnTopAgain(() => dispatch(cancelShowRequest()));

  const lastId = useRef<number | null>(null);
  useEffect(() => {
    if (advertisement) lastId.current = advertisement.id;
  }, [advertisement]);

  // Until the visit has been counted it is that which runs, and nobody waits for it.
  const isCounting = isSignedIn && advertisement?.is_seen === false;
  return (
    <>
      <StatusBarLook content="light" />
      {advertisement ? (
        <Page key={advertisement.id} advertisement={advertisement} />
      ) : isFetching ? (
        <ProfileSkeleton onClose={() => dispatch(createNavigationGoBack())} />
      ) : (
        <MissingAdvertisement id={lastId.current} />
      )}
      <FullScreenLoaderComponent isVisible={advertisement !== null && isFetching && !isCounting} />
    </>
  );
}
