/*
 * Shows the requests as a deck of cards, with a header, a countdown and the buttons for marks. The
 * list, its filter and the state of its call come from the store, and the deck asks for further
 * pages through loadAgentRequests. Marks apply to the card in view, while a change of the filter
 * starts the list again. For a limited membership the deck ends with a locked card instead of
 * loading more.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Indicator } from '../../kit/loading/Indicator';
import { curve } from '../../kit/pictures/drawings';
import { useScreen } from '../../kit/theme/screen';
import { CardDeck } from '../deck/CardDeck';
import { LikeAndDisLikeButtonsComponent } from '../deck/LikeAndDisLikeButtonsComponent';
import { useDeck } from '../deck/useDeck';
import { type AgentMark, setRequestStatusFilterAction } from './actions';
import { HeaderComponent } from './HeaderComponent';
import { RequestCardComponent } from './RequestCardComponent';
import {
  dislikeAgentRequest,
  indexAgentRequests,
  likeAgentRequest,
  loadAgentRequests,
  removeAgentRequestStatus,
} from './requests';
import { SampleCardComponent } from './SampleCardComponent';
import { TimerComponent } from './TimerComponent';

/**
 * Links the two buttons to the values stored as marks. The values must match the keys of
 * markRequests, which mark uses to find the call.
 */
const statuses = { like: 'liked', dislike: 'disliked' } as const;
const markRequests = { liked: likeAgentRequest, disliked: dislikeAgentRequest };

/** The request tab of an agent: the buyers' requests in the agent's regions, one card after another. */
export function AgentRequestListComponent() {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  const { top } = useSafeAreaInsets();
  const {
    index_requests: list,
    is_fetching,
    listCall,
    filter,
  } = useAppSelector((state) => state.request.agent_requests);
  const isLimited = useAppSelector(
    (state) => state.auth.user?.agent?.request_receive_type === 'REQUEST_RECEIVE_LIMITED',
  );
  // An unknown total counts as 0, so nothing more is expected. With a total of 40 and 20 loaded
  // there is more: a limited agent gets the locked card for it, others the next page.
  const hasMore = (list.total ?? 0) > list.data.length;
  const deck = useDeck({ list, call: listCall, load: loadAgentRequests, mayLoadMore: hasMore && !isLimited });
  // Missing if no request is in view, as on the locked card. A mark then does nothing.
  const pivot = deck.inView?.pivot;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list fetched before an upgrade ends at the old limit
  useEffect(() => {
    // Runs when the screen opens and again when the limit appears or disappears. With null the
    // query has no page parameter.
    dispatch(indexAgentRequests({ page: null }));
  }, [dispatch, isLimited]);

  // An empty status takes the mark away, and the others pick their call from markRequests.
  const mark = async (status: AgentMark) => {
    if (pivot) await dispatch((status ? markRequests[status] : removeAgentRequestStatus)(pivot.request_id));
  };
  // The filter must be stored before the list is requested, because the request reads it from the
  // store.
  const narrow = (status: AgentMark) => {
    dispatch(setRequestStatusFilterAction(status));
    dispatch(indexAgentRequests());
  };

  // Before the effect above has run there is no question yet. Without this check the first render
  // would claim that there are no requests.
  const isWaiting = is_fetching || !listCall.question;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <Image source={curve} resizeMode="stretch" style={[styles.curve, { width, height: width * 0.944 }]} />
      <HeaderComponent />
      <TimerComponent />
      <CardDeck
        deck={deck}
        label="درخواست های متقاضیان ملک"
        isLoading={isWaiting}
        renderCard={(item) => <RequestCardComponent item={item} />}
        placeholder={<SampleCardComponent is_fetching={isWaiting} />}
        lockedCard={isLimited && hasMore && <SampleCardComponent is_locked_item total_requests={list.total} />}
      />
      <LikeAndDisLikeButtonsComponent
        card={deck.inView?.id}
        statuses={statuses}
        pivot={pivot}
        filter={filter.status}
        isLoading={isWaiting}
        onMark={mark}
        onFilter={narrow}
      />
      <Indicator isActive={is_fetching && list.data.length > 0} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F9FAFC' },
  curve: { position: 'absolute', top: 0 },
});
