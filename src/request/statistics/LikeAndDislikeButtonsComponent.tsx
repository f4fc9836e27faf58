/*
 * Shows two counters side by side, the homes the buyer likes and those the buyer rejects, and
 * opens the list behind the one that is pressed. The numbers are read from the request's
 * statistics. A press sends one status through navigation, the store and the loading of the homes,
 * so the list that opens and the homes loaded for it belong together.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { thumbsDownGray } from '../../kit/pictures/drawings';
import { IconComponent } from '../../kit/pictures/icons';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { shadow } from '../../kit/theme/shadow';
import { getRequestStatisticValue } from '../../rules/records';
import { ACCENT } from '../card/looks';
import { storeRequestStatus } from '../matches/actions';
import { indexAdvertisementsByStatus } from '../matches/requests';
import type { BuyerRequestRecord, BuyerStatus } from '../types';

/** How many homes the buyer likes and rejects, each with the way to them. */
export function LikeAndDislikeButtonsComponent({ request }: { request: BuyerRequestRecord }) {
  const dispatch = useAppDispatch();
  // The status is both stored and asked for; passing different values to the two calls would label
  // one list and load another.
  const goToMatchedAdvertisements = (status: BuyerStatus) => {
    dispatch(createNavigate('RequestAdvertisements'));
    dispatch(storeRequestStatus(status));
    dispatch(indexAdvertisementsByStatus(request.id, status));
  };
  // A plain function that returns elements, not a component, so it must not call hooks.
  const counter = (status: BuyerStatus, name: string, color: string, icon: ReactNode) => {
    // The statistics are optional and may lack a row for the status. Both cases give 0, and the
    // counter stays pressable.
    const count = getRequestStatisticValue(request.statistics, status, 'count', 0);
    // The visible content is just an icon and a number, so the label adds the words for screen
    // readers.
    return (
      <Touchable
        aria-label={`${count} آگهی ${name}`}
        style={styles.half}
        onPress={() => goToMatchedAdvertisements(status)}
      >
        {icon}
        <PersianTextMediumComponent style={{ fontSize: 15, color }}>{count}</PersianTextMediumComponent>
      </Touchable>
    );
  };
  return (
    <View style={styles.box}>
      {counter('STATUS_INTERESTED', 'پسندیده', ACCENT, <IconComponent name="heart" size={20} color={ACCENT} />)}
      <View style={styles.line} />
      {counter(
        'STATUS_NOT_INTERESTED',
        'نپسندیده',
        colors.dark,
        <Image source={thumbsDownGray} style={styles.thumb} />,
      )}
    </View>
  );
}

/**
 * With a height of 48 and a top margin of -44, the box covers the end of the cover above it and
 * reaches 4 below. Changing either number also affects the bottom padding that the cover keeps
 * free for it.
 */
const styles = StyleSheet.create({
  box: {
    height: 48,
    marginTop: -44,
    marginHorizontal: 20,
    marginBottom: 18,
    flexDirection: 'row-reverse',
    borderRadius: 8,
    backgroundColor: colors.white,
    ...shadow('0 2px 8px #2e344029'),
  },
  half: { flex: 1, flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center', gap: 10 },
  line: { width: 1, marginVertical: 10, backgroundColor: colors.lightGray },
  thumb: { width: 20, height: 20 },
});
