import { useLayoutEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExploreAdvertisementCard } from '../../advertisement/card/ExploreAdvertisementCard';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { BannerCardComponent } from '../../kit/cards/BannerCardComponent';
import { getContainerStyle } from '../../kit/cards/cardSize';
import { PagedList } from '../../kit/lists/PagedList';
import type { PagedListCommands } from '../../kit/lists/PagedList.types';
import { useScreen } from '../../kit/theme/screen';
import { strings } from '../../reference/exploreTexts';
import { type AdvertisementSortingType, createChangeSortingTypeAction, type ExploreRow, isBanner } from '../actions';
import { sendFilterRequest } from './requests';
import { SortingButtonComponent } from './SortingButtonComponent';

const GAP = 15;

/** A banner without a picture draws nothing, and all rows are to be of one height. */
const isDrawn = (row: ExploreRow) => !isBanner(row) || row.files?.length > 0;

/** Banners have no number that can be relied on: one may be that of a home. */
const keyOf = (row: ExploreRow) => (isBanner(row) ? null : row.id);

const drawRow = (row: ExploreRow) =>
  isBanner(row) ? (
    <BannerCardComponent banner={row} isFullWidth />
  ) : (
    <ExploreAdvertisementCard advertisement={row} isFullWidth />
  );

/** The search results one below the other. */
export default function AdvertisementListComponent() {
  const dispatch = useAppDispatch();
  const { data: page, is_fetching, error } = useAppSelector(({ r }) => r.advertisement.api.filter);
  const sorting = useAppSelector(({ r }) => r.advertisement.filters.sorting);
  const drawn = useMemo(() => ({ ...page, data: page.data.filter(isDrawn) }), [page]);
  const { width } = useScreen();
  const list = useRef<PagedListCommands>(null);

  // Before anything is painted: an empty list that has not been asked for yet must not say that nothing was found.
  useLayoutEffect(() => {
    dispatch(sendFilterRequest());
  }, [dispatch]);

  const sort = (id: AdvertisementSortingType) => {
    list.current?.scrollToTop({ isAnimated: false });
    dispatch(createChangeSortingTypeAction(id));
    dispatch(sendFilterRequest());
  };

  return (
    <View style={styles.page}>
      <PagedList
        ref={list}
        label="آگهی ها"
        page={drawn}
        renderItem={drawRow}
        keyOf={keyOf}
        isLoading={is_fetching}
        hasFailed={error !== null}
        emptyText={strings.there_are_no_ads_in_this_region}
        onLoadPage={(number) => dispatch(sendFilterRequest({ page: number }))}
        nearEnd={0.4}
        gap={GAP}
        itemHeight={getContainerStyle(width, true).height + GAP}
        contentStyle={drawn.data.length ? styles.rows : styles.notice}
      />
      {page.data.length > 0 && <SortingButtonComponent selectedSortingType={sorting} onChangeSortingType={sort} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F2F5FB' },
  // The last home's heart is not to lie under the round button.
  rows: { paddingTop: GAP, paddingBottom: 60 },
  notice: { flexGrow: 1, justifyContent: 'center' },
});
