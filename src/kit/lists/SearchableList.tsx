import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Debounce } from '../../core/debounce';
import { isSameSearch, type Search } from '../../core/lists/search';
import { InterfaceDictionary } from '../../reference/dictionary';
import { SortingModalComponent } from '../dialogs/choice/SortingModalComponent';
import { SearchInput } from '../fields/text/SearchInput';
import { Indicator } from '../loading/Indicator';
import { FilterSortBarComponent } from './FilterSortBarComponent';
import { ListNotice } from './ListNotice';
import { PagedList } from './PagedList';
import type { PagedListCommands, PagedListProps } from './PagedList.types';

export interface ListSortingType {
  id: number;
  title: string;
  /** What the server calls this order. */
  sortText: string;
}

type Rows<T> = Pick<PagedListProps<T>, 'page' | 'renderItem' | 'isLoading' | 'hasFailed' | 'emptyText' | 'label'>;

interface SearchableListProps<T> extends Rows<T> {
  placeHolder: string;
  filters: { keywords: string | null };
  onChangeKeywords: (keywords: string | null) => void;
  /** The first of them is chosen whenever the list opens. */
  sortingTypes: ListSortingType[];
  /** What the list was asked for last, if that is known. */
  asked: Search | null;
  onSearch: (question: { page: number; order: string }) => void;
  /** One for each kind of list: what was typed is searched for even when the list has gone. */
  typing: Debounce;
  hasFilter?: boolean;
  openFilter?: () => void;
}

/** Rows that come page by page under a search box, and over them a bar to sort and to filter them. */
export function SearchableList<T>(props: SearchableListProps<T>) {
  const { page, isLoading, hasFailed, filters, sortingTypes, asked, typing } = props;
  const [sortingId, setSortingId] = useState(sortingTypes[0].id);
  const [isSorting, setIsSorting] = useState(false);
  const [askedPage, setAskedPage] = useState(1);
  const list = useRef<PagedListCommands>(null);

  // The filter page above this list may have begun another search: take over its order, and start at its first page.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pages of one search are no change
  useEffect(() => {
    setSortingId((sortingTypes.find(({ sortText }) => sortText === asked?.order) ?? sortingTypes[0]).id);
    setAskedPage(1);
    list.current?.scrollToTop({ isAnimated: false });
  }, [asked?.order, asked?.filters]);

  const orderOf = (id: number) => sortingTypes.find((type) => type.id === id)?.sortText ?? '';
  const search = (number = 1, order = orderOf(sortingId)) => {
    typing.cancel();
    setAskedPage(number);
    if (number === 1) list.current?.scrollToTop({ isAnimated: false });
    props.onSearch({ page: number, order });
  };
  // If the order or the filters have changed since these rows came, their next page is the first of a new search.
  const loadPage = (number: number) =>
    search(asked && !isSameSearch(asked, { order: orderOf(sortingId), filters }) ? 1 : number);

  // A first page replaces the rows on show, so its loader or its failure stands above them, not at their foot.
  const isReplacing = askedPage === 1 && page.data.length > 0;
  const hasNotReplaced = isReplacing && !!hasFailed;
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchInput
          value={filters.keywords}
          placeHolder={props.placeHolder}
          onChange={(keywords) => {
            props.onChangeKeywords(keywords);
            typing.schedule(() => search());
          }}
        />
      </View>
      {hasNotReplaced && <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={() => search()} />}
      <View style={styles.page}>
        <PagedList
          ref={list}
          label={props.label}
          page={hasNotReplaced ? { ...page, next_page_url: null } : page}
          renderItem={props.renderItem}
          emptyText={props.emptyText}
          isLoading={isLoading}
          isRefreshing={isReplacing}
          hasFailed={hasFailed && !hasNotReplaced}
          onRetry={() => search(askedPage)}
          onLoadPage={loadPage}
          gap={12}
          contentStyle={styles.rows}
        />
        <Indicator isActive={isReplacing && isLoading} pointerEvents="none" />
      </View>
      <FilterSortBarComponent
        hasFilter={props.hasFilter}
        openFilter={props.openFilter}
        onPress={() => setIsSorting(true)}
      />
      <SortingModalComponent
        sortingTypes={sortingTypes}
        selectedSortingTypeId={sortingId}
        isVisible={isSorting}
        onChangeSortingType={(id) => {
          setSortingId(id);
          search(1, orderOf(id));
        }}
        onClose={() => setIsSorting(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { paddingVertical: 15 },
  // The last row ends above the bar.
  rows: { paddingTop: 3, paddingBottom: 60 },
});
