/*
 * Shows one button that pauses or resumes a request, or a plain note if the request has expired.
 * Whether a change is running, and for which request, is kept in the store and shared by all
 * cards. A press therefore disables the button on every card, while only the card concerned shows
 * the loader.
 */
import { Image, StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { Loader } from '../../kit/loading/Loader';
import { requestPause, requestPlay } from '../../kit/pictures/drawings';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { ACCENT } from '../card/looks';
import type { BuyerRequestRecord } from '../types';
import { hasExpired } from './expiry';
import { pauseRequest, unPauseRequest } from './requests';

/** Pauses a running request and resumes a paused one. Only one request can be changed at a time. */
export function PauseControl({ request }: { request: BuyerRequestRecord }) {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector((state) => state.request.view.pause_is_fetching);
  // With no change running the left side is undefined, which equals no id.
  const isChanging = useAppSelector((state) => state.request.view.pause_request?.id === request.id);
  // Comes after the hooks, which React needs in the same order on every render. It also comes
  // before the paused state, so an expired request cannot be resumed even if it was paused.
  if (hasExpired(request)) return <Text.Small color={ACCENT}>منقضی شده</Text.Small>;

  const isPaused = !!request.paused_at;
  return (
    <Touchable
      aria-label={isPaused || isChanging ? undefined : 'توقف درخواست'}
      disabled={isBusy}
      ignoresDoubleTap
      onPress={() => dispatch((isPaused ? unPauseRequest : pauseRequest)(request.id))}
      style={[styles.button, isBusy && styles.waiting]}
    >
      {isChanging ? (
        <Loader color={colors.gray} />
      ) : (
        <>
          <Image
            aria-hidden
            source={isPaused ? requestPlay : requestPause}
            resizeMode="contain"
            style={styles.picture}
          />
          {isPaused && <Text.Small color={colors.green}>فعال سازی مجدد</Text.Small>}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, height: 44, flexDirection: 'row-reverse', alignItems: 'center', gap: 4 },
  waiting: { opacity: 0.8 },
  picture: { width: 28, height: 28 },
});
