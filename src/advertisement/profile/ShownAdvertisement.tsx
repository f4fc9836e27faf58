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

/** The home on a visitor's or an owner's page, or a placeholder while there is none. */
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

  // The running call may be the one that counts the visit, which needs no loader.
  const isCounting = isSignedIn && advertisement?.is_seen === false;
  // A home that is being opened has its own loader.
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
      {/* A dark strip behind the status bar, whose white clock would be invisible over the white cards of the page. */}
      <View pointerEvents="none" style={[styles.clock, { height: top }]} />
      <FullScreenLoaderComponent isVisible={advertisement !== null && isWaiting} />
    </>
  );
}

const styles = StyleSheet.create({
  clock: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: '#00000066' },
});
