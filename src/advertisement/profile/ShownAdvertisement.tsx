import { type ComponentType, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useRecordOnShow } from '../../core/navigation/recordOnShow';
import { useOnTopAgain } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { cancelShowRequest } from '../requests';
import { MissingAdvertisement } from './MissingAdvertisement';
import { advertisementOnShow } from './onShow';
import { ProfileSkeleton } from './ProfileSkeleton';
import type { SectionProps } from './sections/sections';

/** The home that a visitor's or an owner's page shows, or what stands there without one. */
export function ShownAdvertisement({ Page }: { Page: ComponentType<SectionProps> }) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const advertisement = useRecordOnShow(advertisementOnShow);
  const isFetching = useAppSelector((state) => state.advertisement.view.isFetching);
  const isOpening = useAppSelector((state) => state.advertisement.view.openingId !== null);
  const isManaging = useAppSelector((state) => state.advertisement.view.isManaging);
  const isSignedIn = useAppSelector((state) => state.auth.user !== null);
  useOnTopAgain(() => dispatch(cancelShowRequest()));

  const lastId = useRef<number | null>(null);
  useEffect(() => {
    if (advertisement) lastId.current = advertisement.id;
  }, [advertisement]);

  // The running call may only be counting the visit: that needs no loader.
  const isCounting = isSignedIn && advertisement?.is_seen === false;
  // What is being opened covers the page by itself, once it takes long.
  const isWaiting = isManaging || (isFetching && !isCounting && !isOpening);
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
      {/* The page scrolls behind the clock, which is white for the pictures: white cards would hide it. */}
      <View pointerEvents="none" style={[styles.clock, { height: top }]} />
      <FullScreenLoaderComponent isVisible={advertisement !== null && isWaiting} />
    </>
  );
}

const styles = StyleSheet.create({
  clock: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#00000066' },
});
