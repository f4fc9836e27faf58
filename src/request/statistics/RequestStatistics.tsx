/*
 * Shows the request that the store holds as the viewed one, together with the state of the call
 * that loads it. The two decide what is on screen: the statistics, a retry message or a loader.
 * The list below the cover has a card for each match type, and a press on one navigates, stores
 * the type and loads its homes. Coming back to the screen refreshes the request, which brings the
 * counters up to date.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigate } from '../../core/navigation/actions';
import { useOnTopAgain } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { AbsoluteView } from '../../kit/layout/AbsoluteView';
import { ScrollView } from '../../kit/lists/ScrollView';
import { Loader } from '../../kit/loading/Loader';
import { MissingProfile } from '../../kit/profile/MissingProfile';
import { colors } from '../../kit/theme/colors';
import { getRequestStatisticValue } from '../../rules/records';
import { lookOf } from '../card/looks';
import { storeRequestStatus } from '../matches/actions';
import { requestMatchTypes } from '../matches/matchTypes';
import { indexAdvertisements, requestStatistic } from '../matches/requests';
import { refreshRequest } from '../refresh';
import type { BuyerRequestRecord, MatchType } from '../types';
import { AgentsRow } from './AgentsRow';
import { CardComponent } from './CardComponent';
import { CoverDetailsBoxComponent } from './CoverDetailsBoxComponent';
import { LikeAndDislikeButtonsComponent } from './LikeAndDislikeButtonsComponent';

/** What has been found for one of the buyer's requests, by how well it fits. */
export default function RequestStatistics() {
  const dispatch = useAppDispatch();
  const request = useAppSelector((state) => state.request.view.view_request);
  // The question of the call is the id it was made for. It is what a retry needs, so with null no
  // retry is offered.
  const { question: id, isRunning: isLoading } = useAppSelector((state) => state.request.view.viewRequestCall);
  // A request that is being loaded again shows the list with the loader over it, a first load
  // shows the loader alone, and the retry message needs both no request and no running call. The
  // loader comes last so that it covers the list.
  return (
    <View style={styles.screen}>
      {/* It stays mounted under the loader, so that it keeps its scroll position. */}
      {request && <StatisticsCardsListComponent request={request} isHidden={isLoading} />}
      {!request && !isLoading && (
        <MissingProfile onRetry={id === null ? undefined : () => dispatch(requestStatistic(id))} />
      )}
      {isLoading && (
        <AbsoluteView.FullScreen style={[styles.screen, styles.loader]}>
          <Loader size="large" color={colors.gray} />
        </AbsoluteView.FullScreen>
      )}
    </View>
  );
}

/**
 * Being a component of its own, it is mounted only once there is a request, so its hook and
 * handlers can rely on request.id without a check.
 */
function StatisticsCardsListComponent({ request, isHidden }: { request: BuyerRequestRecord; isHidden: boolean }) {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  // The homes that the buyer has just seen no longer count as new, here and in the list of requests. After an edit the
  // request is being loaded already.
  useOnTopAgain(() => {
    if (!isHidden) dispatch(refreshRequest(request.id));
  });
  // The same three steps as for the like and dislike counters, but a match type is loaded by
  // indexAdvertisements and not by indexAdvertisementsByStatus. Both kinds of value go through
  // storeRequestStatus.
  const goToMatchedAdvertisements = (type: MatchType) => {
    dispatch(createNavigate('RequestAdvertisements'));
    dispatch(storeRequestStatus(type));
    dispatch(indexAdvertisements(request.id, type));
  };
  // While the loader covers the list, aria-hidden keeps screen readers out of it. The strip behind
  // the status bar stands outside the ScrollView, so it keeps the cover's colour in place while
  // the rest scrolls. A match type without a statistics row counts as 0 and has nothing new, since
  // 0 > 0 is false.
  return (
    <View collapsable={false} aria-hidden={isHidden} style={styles.screen}>
      <View style={{ height: top, backgroundColor: lookOf(request.type).color }} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <CoverDetailsBoxComponent request={request} />
        <LikeAndDislikeButtonsComponent request={request} />
        {requestMatchTypes.map(({ type, ...look }) => (
          <CardComponent
            key={type}
            {...look}
            count={getRequestStatisticValue(request.statistics, type, 'count', 0)}
            has_new_count={getRequestStatisticValue(request.statistics, type, 'new_count', 0) > 0}
            onPress={() => goToMatchedAdvertisements(type)}
          />
        ))}
        <AgentsRow request={request} />
      </ScrollView>
    </View>
  );
}

/**
 * The loader is drawn with the screen style too, whose white background hides the list under it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  loader: { justifyContent: 'center' },
});
