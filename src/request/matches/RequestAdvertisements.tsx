/*
 * Shows the matches of one request as a deck of cards over a coloured cover, and turns marks and
 * filters into calls. The stored list and its last call go into `useDeck`, which gives back the
 * home in view; the title, the cover picture and the mark buttons all follow from that home. The
 * question of the last call tells which list is shown, and together with the package's limit it
 * decides whether more pages may be loaded and how many homes the locked card announces.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppConfig } from '../../core/settings';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { useScreen } from '../../kit/theme/screen';
import { purpleToBlue } from '../card/looks';
import { Slope } from '../card/Slope';
import { CardDeck } from '../deck/CardDeck';
import { LikeAndDisLikeButtonsComponent } from '../deck/LikeAndDisLikeButtonsComponent';
import { useDeck } from '../deck/useDeck';
import type { BuyerStatus, MatchType } from '../types';
import { AdvertisementCard } from './AdvertisementCard';
import { storeRequestStatus } from './actions';
import { CurvedEdge } from './CurvedEdge';
import { hiddenCountOf, mayLoadMore } from './limits';
import { findMatchType } from './matchTypes';
import { NavigationComponent } from './NavigationComponent';
import { indexAdvertisements, loadMatches, updateRequestStatusAction } from './requests';
import { SampleCardComponent } from './SampleCardComponent';

/**
 * STATUS_MAYBE has no button of its own, since it is what removing a mark sends.
 */
const statuses = { like: 'STATUS_INTERESTED', dislike: 'STATUS_NOT_INTERESTED' } as const;

/** The homes that fit a request, to swipe through and judge. */
export default function RequestAdvertisements() {
  const dispatch = useAppDispatch();
  const { width } = useScreen();
  const { top, bottom } = useSafeAreaInsets();
  const view = useAppSelector((state) => state.request.view);
  const { index_advertisements: list, advertisementsCall: call, selected_status } = view;
  const { question, isRunning: isLoading } = call;
  // Until the record is loaded the limit counts as 0. That isn't below 0, so a limited match type
  // loads no further pages, and no locked card is shown either.
  const limit = view.view_request?.match_advertisement_limit ?? 0;
  // Without a question there is no list to continue. With a limit of 5, an exact match may load
  // more but TYPE_EXACT_PRICE may not; with -1 both may.
  const deck = useDeck({ list, call, load: loadMatches, mayLoadMore: !!question && mayLoadMore(question, limit) });
  const home = deck.inView;

  // A list of all marked homes has several match types, so the title is that of the home in view.
  const typeInView = (home ?? list.data[0])?.pivot.type;
  // Depends on the type rather than the home, so swiping between homes of one type dispatches
  // nothing. While the list is empty, the stored selection and its title remain.
  useEffect(() => {
    if (typeInView) dispatch(storeRequestStatus(typeInView));
  }, [typeInView, dispatch]);

  const mark = async (status: BuyerStatus | null) => {
    if (!home) return;
    // Both values come from the home itself, because in the list of all marked homes the question
    // has no match type.
    const { request_id, type } = home.pivot;
    await dispatch(updateRequestStatusAction(request_id, home.id, { status: status ?? 'STATUS_MAYBE', type }));
  };
  // Asks for the same match type again with the chosen status, or with null for all statuses. No
  // page is given, so the present homes stay stored until the answer comes.
  const narrow = (status: BuyerStatus | null) => {
    if (question) dispatch(indexAdvertisements(question.requestId, selected_status as MatchType, { status }));
  };

  // Nothing is found while the selection is a buyer's status, as before the first marked home
  // arrives. The title is then empty, and a no-break space holds the description's line open so
  // that the deck doesn't jump.
  const texts = findMatchType(selected_status);
  const picture = home?.estate.main_picture?.path;
  // A total of 12 with a limit of 5 gives 7 hidden homes. For an exact match or a list filtered by
  // status it is 0, and the deck ends without a locked card.
  const hiddenCount = question ? hiddenCountOf(question, limit, list.total) : 0;
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={[styles.cover, { width, height: width * 1.1573 }]}>
        {!!picture && <Image source={{ uri: AppConfig.file_server_base_url + picture }} style={styles.layer} />}
        <Slope gradient={purpleToBlue} style={styles.layer} />
        <CurvedEdge />
      </View>
      <NavigationComponent title={texts?.title ?? ''} />
      <PersianTextRegularComponent style={styles.description}>
        {texts?.description ?? '\u00a0'}
      </PersianTextRegularComponent>
      <CardDeck
        deck={deck}
        label="آگهی های یافت شده"
        isLoading={isLoading}
        renderCard={(item) => <AdvertisementCard item={item} />}
        placeholder={<SampleCardComponent is_fetching={isLoading} />}
        lockedCard={
          question && hiddenCount > 0 && <SampleCardComponent lock={{ requestId: question.requestId, hiddenCount }} />
        }
      />
      <LikeAndDisLikeButtonsComponent<BuyerStatus>
        card={home?.id}
        statuses={statuses}
        pivot={home?.pivot}
        filter={question?.matchType ? question.status : null}
        isLoading={isLoading}
        onMark={mark}
        onFilter={narrow}
      />
      <FullScreenLoaderComponent isVisible={isLoading && list.data.length > 0} />
    </View>
  );
}

/**
 * The cover is positioned absolutely, so it takes no room, and the later siblings are drawn over
 * it. The picture and the slope share `layer`, whose opacity lets the picture show through the
 * colours.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  cover: { position: 'absolute', top: 0, backgroundColor: colors.dark },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.8 },
  description: { marginBottom: 14, fontSize: 12, textAlign: 'center', color: colors.white },
});
