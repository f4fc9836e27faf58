/*
 * Loads the user's requests when it is mounted and shows them as a carousel under a header with a
 * button for a new request. The list, its loading state and its failure are read from the store,
 * and the carousel asks for the next page through onNearEnd. Deleting and pausing happen inside
 * the cards and reach this component only as a changed list.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { nextPage } from '../../core/lists/pages';
import { useIsOnTop } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ListNotice } from '../../kit/lists/ListNotice';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { requestBackground } from '../../kit/pictures/drawings';
import { IconComponent } from '../../kit/pictures/icons';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { InterfaceDictionary } from '../../reference/dictionary';
import { addNewRequest } from '../form/open';
import { RequestCarousel } from './RequestCarousel';
import { indexRequest } from './requests';

/** The user's own requests. Its picture runs under the status bar. */
export function MyRequestsComponent() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  // The light status bar is asked for only while this screen is on top, so it does not affect a
  // screen opened above it.
  const isOnTop = useIsOnTop();
  const { requests, is_fetching, hasIndexFailed } = useAppSelector(({ request }) => request.view);
  useEffect(() => {
    // Without an argument this loads page 1, as does the retry below. It runs on each mount, also
    // when requests are already stored.
    dispatch(indexRequest());
  }, [dispatch]);

  // While page 1 is loading, no further page is requested, since all stored pages are about to be replaced.
  const following = is_fetching ? null : nextPage(requests);
  // Stored requests stay visible during a reload and after a failed one; the failure notice needs
  // an empty list. Empty without a failure shows no content below the header. The carousel's key
  // is the first id: going from 7, 5 to 9, 7, 5 starts it afresh at card 9, and so does deleting
  // the first card.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {isOnTop && <StatusBarLook content="light" />}
      <Image aria-hidden source={requestBackground} resizeMode="stretch" style={styles.background} />
      <View style={styles.header}>
        <Text.Normal role="heading" fontWeight="bold" color={colors.white}>
          درخواست های من
        </Text.Normal>
        <Touchable aria-label="درخواست جدید" onPress={() => dispatch(addNewRequest())} style={styles.add}>
          <IconComponent name="plus" size={22} color={colors.white} />
        </Touchable>
      </View>
      {requests.data.length > 0 ? (
        // The key resets it to the first card when a new request is there.
        <RequestCarousel
          key={requests.data[0].id}
          requests={requests.data}
          isLoading={is_fetching}
          onNearEnd={() => following && dispatch(indexRequest(following))}
        />
      ) : (
        hasIndexFailed && (
          <View style={styles.notice}>
            <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={() => dispatch(indexRequest())} />
          </View>
        )
      )}
      <FullScreenLoaderComponent isVisible={is_fetching} />
    </View>
  );
}

/**
 * The picture is 48% of the page high and the notice starts at 55%, so a change to one calls for a
 * look at the other.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  background: { position: 'absolute', width: '100%', height: '48%' },
  header: { height: 52, alignItems: 'center', justifyContent: 'center' },
  add: { position: 'absolute', left: 0, width: 56, height: 52, alignItems: 'center', justifyContent: 'center' },
  notice: { position: 'absolute', top: '55%', right: 0, left: 0 },
});
