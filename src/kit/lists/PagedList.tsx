/*
 * Shows merged pages in a `FlatList` and requests the next page as the end comes near.
 * `uniqueItems` turns the data into places with unique keys, and each row records its key in a
 * shared set once it is mounted. The list's size and offset events feed `measure` of
 * `useNextPage`, which also learns from that set whether the last row is there yet. Loader,
 * failure and empty text share one slot in the footer, so rows already loaded stay above them.
 */
import { memo, useCallback, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { InterfaceDictionary } from '../../reference/dictionary';
import { ErrorBoundary } from '../loading/ErrorBoundary';
import { type ItemKey, type Place, uniqueItems } from './keys';
import { ListLoader, ListNotice } from './ListNotice';
import type { PagedListProps } from './PagedList.types';
import { PullToRefresh } from './PullToRefresh';
import { useNextPage } from './useNextPage';

/**
 * Null items are accepted and simply have no key.
 */
const idOf = (item: unknown) => (item as { id?: ItemKey } | null)?.id;

interface RowProps<T> {
  place: Place<T>;
  renderItem: PagedListProps<T>['renderItem'];
  gap: number;
  /**
   * One set for the whole list. Rows add to it without causing a render, so it has to be read at
   * the moment of asking.
   */
  rendered: Set<string>;
}

/**
 * A component of its own, so that `renderItem` runs below the error boundary. Called directly in
 * `RenderedRow`, its exceptions would pass the boundary by.
 */
function RowContent<T>({ place, renderItem, gap }: Omit<RowProps<T>, 'rendered'>) {
  return <View style={{ marginBottom: gap }}>{renderItem(place.item, place.index)}</View>;
}

function RenderedRow<T>({ place, renderItem, gap, rendered }: RowProps<T>) {
  // The effect sits outside the boundary, so a last row that fails to render still counts as
  // rendered and doesn't hold up the end check.
  useEffect(() => {
    rendered.add(place.key);
  }, [rendered, place.key]);
  // A row that cannot be rendered is left out.
  return (
    <ErrorBoundary data={place.item}>
      <RowContent place={place} renderItem={renderItem} gap={gap} />
    </ErrorBoundary>
  );
}

/** A row is rendered again only when its own item changes, not whenever the list does. */
const Row = memo(
  RenderedRow,
  (a, b) =>
    a.place.item === b.place.item &&
    a.place.index === b.place.index &&
    a.renderItem === b.renderItem &&
    a.gap === b.gap,
) as typeof RenderedRow;

/** A list that is loaded page by page. Only the rows near the visible ones are rendered. */
export function PagedList<T>(props: PagedListProps<T>) {
  const { ref, page, renderItem, keyOf = idOf, isLoading, hasFailed = false, columns = 1, gap = 0, itemHeight } = props;
  const list = useRef<FlatList<Place<T>>>(null);
  const { places } = useMemo(() => uniqueItems(page.data, keyOf), [page.data, keyOf]);
  // Kept in state so that the same set lasts as long as the list; a new one would forget the rows
  // that are already mounted.
  const [rendered] = useState(() => new Set<string>());
  // `FlatList` mounts rows in batches, so the content can be shorter for a while than its data. An
  // empty list has nothing to wait for.
  const isEndRendered = () => !places.length || rendered.has(places[places.length - 1].key);
  const { next, measure } = useNextPage({ ...props, isEndRendered });

  useImperativeHandle(ref, () => ({
    scrollToTop: ({ isAnimated = true } = {}) => {
      list.current?.scrollToOffset({ offset: 0, animated: isAnimated });
      // The list reports its new offset late. Until then, a shorter list would seem to be scrolled to its end.
      measure({ top: 0 });
    },
  }));

  // `next` is the page that `useNextPage` holds as the one to request.
  const retry = props.onRetry ?? (() => props.onLoadPage(next));
  // The order matters: loading hides an earlier failure, and a failure is shown even below
  // existing rows. The empty text is reached only when neither applies. During a refresh the
  // loader is left out, since `PullToRefresh` shows its own.
  const notice = () => {
    if (isLoading) return props.isRefreshing ? null : <ListLoader />;
    if (hasFailed) return <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={retry} />;
    if (places.length) return null;
    return props.empty ?? (props.emptyText ? <ListNotice text={props.emptyText} /> : null);
  };

  // `Row` compares `renderItem` by identity, so a caller that passes a new function each time
  // makes every mounted row render again.
  const renderRow = useCallback(
    ({ item }: ListRenderItemInfo<Place<T>>) => (
      <Row place={item} renderItem={renderItem} gap={gap} rendered={rendered} />
    ),
    [renderItem, gap, rendered],
  );
  // With a height of 100, row 7 starts at 700 and needs no measuring. Without a height, `FlatList`
  // measures the rows itself.
  const heights: Partial<FlatListProps<Place<T>>> = itemHeight
    ? { getItemLayout: (_, index) => ({ length: itemHeight, offset: itemHeight * index, index }) }
    : {};

  // `columns` is also the key of the list, because `FlatList` cannot change `numColumns` while
  // mounted. A new number mounts it afresh.
  return (
    <PullToRefresh onRefresh={props.onRefresh} isRefreshing={props.isRefreshing ?? false} style={props.style}>
      {(refreshControl) => (
        <FlatList
          ref={list}
          {...heights}
          key={columns}
          data={places}
          keyExtractor={({ key }) => key}
          renderItem={renderRow}
          numColumns={columns}
          accessibilityLabel={props.label}
          refreshControl={refreshControl}
          ListHeaderComponent={props.header}
          ListFooterComponent={
            <>
              {notice()}
              {props.footer}
            </>
          }
          initialNumToRender={6}
          maxToRenderPerBatch={4}
          updateCellsBatchingPeriod={30}
          windowSize={5}
          scrollEventThrottle={16}
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => measure({ visible: nativeEvent.layout.height })}
          onContentSizeChange={(_, total) => measure({ total })}
          onScroll={({ nativeEvent: { contentOffset, contentSize } }) =>
            measure({ top: contentOffset.y, total: contentSize.height })
          }
          style={styles.list}
          contentContainerStyle={props.contentStyle}
        />
      )}
    </PullToRefresh>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
