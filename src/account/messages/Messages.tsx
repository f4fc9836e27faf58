/*
 * Requests the user's messages on opening and shows what the store holds of them. An answer
 * already in the store wins: it is drawn as a list, or as a bell if it is empty, even while a new
 * request runs or after one has failed. Only without an answer does the screen choose between a
 * loader and a retry notice.
 */
import { useLayoutEffect, useMemo } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { ListLoader, ListNotice } from '../../kit/lists/ListNotice';
import { FullScreenLoaderComponent } from '../../kit/loading/Indicator';
import { ImageCatalogue } from '../../kit/pictures/images';
import { PersianTextRegularComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { StatusBarLook } from '../../platform/shell/statusBar';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { Alert } from '../types';
import { AlertCard } from './AlertCard';
import { cardOf } from './cards';
import { dayLabels } from './days';
import { userAlertsRequest } from './requests';

/** The marketplace's messages to the user, grouped by day. */
export default function Messages() {
  const dispatch = useAppDispatch();
  const { alerts, isFetching } = useAppSelector((state) => state.auth.userAlerts);
  // For the retry button. It is a new function on each render, so the effect below doesn't use it:
  // as a dependency it would start a request after every render.
  const fetch = () => dispatch(userAlertsRequest());
  // Before the first paint, since a list that is neither loading nor loaded is shown as a failure.
  useLayoutEffect(() => {
    dispatch(userAlertsRequest());
  }, [dispatch]);

  return (
    <View style={styles.screen}>
      <StatusBarLook content="dark" color={colors.white} />
      <TitleBarComponent
        titleText="پیام های من"
        iconName="cancel"
        onIconClicked={() => dispatch(createNavigationGoBack())}
      />
      {alerts ? (
        alerts.data.length ? (
          <MessageList alerts={alerts.data} />
        ) : (
          <NoMessages />
        )
      ) : (
        <View style={styles.middle}>
          {isFetching ? <ListLoader /> : <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={fetch} />}
        </View>
      )}
      <FullScreenLoaderComponent isVisible={!!alerts && isFetching} />
    </View>
  );
}

/**
 * For an answer with no messages. The picture carries the only words, as its label for screen
 * readers.
 */
function NoMessages() {
  return (
    <View style={styles.middle}>
      <View role="img" aria-label="پیامی ندارید" style={styles.none}>
        <Image source={ImageCatalogue.bell} style={styles.bell} />
      </View>
    </View>
  );
}

function MessageList({ alerts }: { alerts: Alert[] }) {
  const { bottom } = useSafeAreaInsets();
  // The labels need the whole list, since each depends on the message before. They are worked out
  // again only when `alerts` changes, so "today" is also fixed until then.
  const rows = useMemo(() => {
    const days = dayLabels(alerts);
    // A message without a card keeps its row. If it is the first of its day, the day's label still
    // appears above the cards that follow.
    return alerts.map((alert, position) => ({ card: cardOf(alert), day: days[position] }));
  }, [alerts]);
  // Keys are positions, so after a new answer a key may belong to another message. That suits rows
  // which take all they show from `rows`.
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      data={rows}
      keyExtractor={(_, position) => String(position)}
      initialNumToRender={10}
      contentContainerStyle={{ paddingBottom: bottom }}
      renderItem={({ item: { card, day } }) => (
        <>
          {day && (
            <View style={styles.day}>
              <PersianTextRegularComponent style={styles.dayText}>{day}</PersianTextRegularComponent>
            </View>
          )}
          {card && <AlertCard card={card} />}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  middle: { flex: 1, justifyContent: 'center' },
  none: {
    alignSelf: 'center',
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lightGray,
  },
  bell: { width: 30, height: 30, resizeMode: 'contain' },
  day: {
    alignSelf: 'center',
    marginVertical: 10,
    paddingHorizontal: 14,
    paddingVertical: 3,
    borderRadius: 11,
    backgroundColor: '#EEF1F6',
  },
  dayText: { fontSize: 11, color: colors.dark },
});
