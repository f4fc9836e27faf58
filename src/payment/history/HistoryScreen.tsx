/*
 * Gives the invoice and the transaction history the same behaviour; each supplies its rows, its
 * request and a card for one row. Opening the screen dispatches the request, and the flags and
 * rows then come back as props from the store. A spinner, a failure notice, the list or the empty
 * text follows from them.
 */
import { type ComponentType, useLayoutEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import { ListNotice } from '../../kit/lists/ListNotice';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { InterfaceDictionary } from '../../reference/dictionary';
import { tones } from '../look';
import { PaymentScreen } from '../PaymentScreen';
import { Spinner } from '../Spinner';

interface HistoryScreenProps<Row> {
  title: string;
  /**
   * Undefined and an empty list look the same: the empty text, or only the notice after a failure.
   */
  rows: Row[] | undefined;
  isFetching: boolean;
  hasFailed: boolean;
  /**
   * Must keep its identity between renders, as a module-level function does. An inline arrow would
   * run the effect again after each render of the parent, and fetch again.
   */
  request: () => Thunk<unknown>;
  Card: ComponentType<{ data: Row }>;
}

/** The newest page of a history, fetched each time it opens. After a failure the rows fetched before stay visible. */
export function HistoryScreen<Row>({ title, rows, isFetching, hasFailed, request, Card }: HistoryScreenProps<Row>) {
  const dispatch = useAppDispatch();
  // A layout effect runs before the first paint, so old rows or the empty text don't flash up
  // before the spinner.
  useLayoutEffect(() => {
    dispatch(request());
  }, [dispatch, request]);

  // Comes first, so rows from an earlier visit are hidden while newer ones load.
  if (isFetching) {
    return (
      <PaymentScreen title={title} ground={tones.ground}>
        <Spinner />
      </PaymentScreen>
    );
  }
  return (
    <PaymentScreen title={title} ground={tones.ground}>
      {hasFailed && <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={() => dispatch(request())} />}
      {rows?.length ? (
        <FlatList
          keyboardShouldPersistTaps="handled"
          data={rows}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View style={styles.card}>
              <Card data={item} />
            </View>
          )}
        />
      ) : (
        !hasFailed && <Text.Small>تراکنشی یافت نشد</Text.Small>
      )}
    </PaymentScreen>
  );
}

const styles = StyleSheet.create({
  list: { padding: 6, gap: 6 },
  card: {
    paddingVertical: 12,
    paddingHorizontal: 10,
    borderRadius: 4,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 8,
    backgroundColor: colors.white,
  },
});
