/*
 * Shows how many advertisements match a request and a summary of its wishes, with the menu and the
 * upgrade mark in the upper corners. Pressing the summary opens the statistics, and pressing the
 * upgrade button opens the packages for this request. Deletion is only passed through to the menu,
 * since the call belongs to RequestCardComponent.
 */
import { Image, StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ScrollView } from '../../kit/lists/ScrollView';
import { crownGold, requestCrownSmall } from '../../kit/pictures/drawings';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { paymentNavigateByType } from '../../payment/actions';
import { NumberOfAdvertisementCircleComponent } from '../card/NumberOfAdvertisementCircleComponent';
import { WishSummary } from '../card/WishSummary';
import { requestStatistic } from '../matches/requests';
import type { BuyerRequestRecord } from '../types';
import { RequestMenu } from './RequestMenu';

/** The coloured half of a card: what was wished for, and how much was found. */
export function TopCardComponent({ request, onDelete }: { request: BuyerRequestRecord; onDelete: () => void }) {
  const dispatch = useAppDispatch();
  const showStatistics = () => {
    // The screen is opened first and its data requested second. A buyer who goes back while it
    // loads returns to the list without a loader over it.
    dispatch(createNavigate('RequestStatistics'));
    dispatch(requestStatistic(request.id));
  };
  // The payment pages serve more than requests, so both the kind and the id are passed along.
  const upgradeRequest = () => dispatch(paymentNavigateByType('request', request.id, 'Packages'));

  // A negative match limit marks an upgraded request: -1 shows the gold crown, while 0 or 20 shows
  // the upgrade button. The summary sits in a scroll view so that long wishes do not push the
  // other parts out of the card.
  return (
    <View style={styles.half}>
      <View style={styles.found}>
        <NumberOfAdvertisementCircleComponent
          number_of_matched={request.number_of_matched_advertisements}
          number_of_new_matched={request.number_of_new_matched_advertisements}
        />
        <Text.Normal color={colors.white}>آگهی برای شما پیدا شد</Text.Normal>
      </View>
      <ScrollView style={styles.wishes} contentContainerStyle={styles.filled}>
        <Touchable activeOpacity={1} onPress={showStatistics} style={styles.filled}>
          <WishSummary request={request} purchaseLabel="بودجه شما:" action="مشاهده نتایج" />
        </Touchable>
      </ScrollView>
      <RequestMenu request={request} onDelete={onDelete} />
      {request.match_advertisement_limit < 0 ? (
        <Image aria-label="درخواست ارتقا یافته" source={crownGold} resizeMode="contain" style={styles.crown} />
      ) : (
        <Touchable onPress={upgradeRequest} style={styles.upgrade}>
          <Image aria-hidden source={requestCrownSmall} resizeMode="contain" style={styles.smallCrown} />
          <Text.Small color={colors.white}>ارتقا</Text.Small>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Spare height is split one to four between the count and the wishes, so 50 spare points give 10
 * and 40. The filled style is set on both the scroll content and the touchable, so that a short
 * summary can still be pressed over the whole area.
 */
const styles = StyleSheet.create({
  half: { flex: 1, paddingTop: 16, paddingHorizontal: 8, paddingBottom: 6 },
  found: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  wishes: { flexGrow: 4 },
  filled: { flexGrow: 1 },
  crown: { position: 'absolute', top: 10, left: 12, width: 28, height: 28 },
  upgrade: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: 48,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  smallCrown: { width: 16, height: 16 },
});
