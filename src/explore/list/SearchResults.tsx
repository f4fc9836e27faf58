/*
 * Draws one page object of homes and banners as a list of rows of equal height, with a sorting
 * button over it. The caller owns the data, the requests and the chosen order; loading state and
 * callbacks pass through to PagedList untouched. Only the scroll position is handled here, through
 * a ref to the list.
 */
import { type ComponentType, useCallback, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdvertisementItem } from '../../advertisement/types';
import { BannerCardComponent } from '../../kit/cards/BannerCardComponent';
import { getContainerStyle } from '../../kit/cards/cardSize';
import { PagedList } from '../../kit/lists/PagedList';
import type { PagedListCommands, PagedListProps } from '../../kit/lists/PagedList.types';
import { useScreen } from '../../kit/theme/screen';
import { strings } from '../../reference/exploreTexts';
import { type AdvertisementSortingType, type ExploreRow, isBanner, keyOfRow } from '../actions';
import { SortingButtonComponent } from './SortingButtonComponent';

/**
 * Used as the space between rows, as the padding above them and as a part of itemHeight, so the
 * three stay in step when it changes.
 */
const GAP = 15;

/** Leaves out banners without a picture: they render nothing, but all rows must have the same height. */
const isShown = (row: ExploreRow) => !isBanner(row) || row.files?.length > 0;

interface SearchResultsProps
  extends Pick<PagedListProps<ExploreRow>, 'page' | 'isLoading' | 'hasFailed' | 'onLoadPage' | 'onRetry' | 'nearEnd'> {
  /** The card of a home, as wide as the list. */
  Card: ComponentType<{ advertisement: AdvertisementItem }>;
  sorting: AdvertisementSortingType;
  /**
   * False hides the sorting button. The caller decides this from the unfiltered rows.
   */
  isSortable: boolean;
  onSort: (id: AdvertisementSortingType) => void;
}

/** The list of search results, and the button that sorts it. */
export function SearchResults({ page, Card, sorting, isSortable, onSort, ...loading }: SearchResultsProps) {
  // Only the rows are filtered; the other fields of the page are passed on as they came. The memo
  // keeps the object the same until a new page arrives.
  const shown = useMemo(() => ({ ...page, data: page.data.filter(isShown) }), [page]);
  const { width } = useScreen();
  const list = useRef<PagedListCommands>(null);
  const renderRow = useCallback(
    (row: ExploreRow) =>
      isBanner(row) ? <BannerCardComponent banner={row} isFullWidth /> : <Card advertisement={row} />,
    [Card],
  );

  // Jumps to the top before the new order is requested, without animation, so that the reader
  // starts at the first row of the new order.
  const sort = (id: AdvertisementSortingType) => {
    list.current?.scrollToTop({ isAnimated: false });
    onSort(id);
  };

  return (
    <View style={styles.page}>
      <PagedList
        {...loading}
        ref={list}
        label="آگهی ها"
        page={shown}
        renderItem={renderRow}
        keyOf={keyOfRow}
        emptyText={strings.there_are_no_ads_in_this_region}
        gap={GAP}
        itemHeight={getContainerStyle(width, true).height + GAP}
        contentStyle={shown.data.length ? styles.rows : styles.notice}
      />
      {isSortable && <SortingButtonComponent selectedSortingType={sorting} onChangeSortingType={sort} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F2F5FB' },
  // Keeps the last home's heart clear of the round button.
  rows: { paddingTop: GAP, paddingBottom: 60 },
  notice: { flexGrow: 1, justifyContent: 'center' },
});
