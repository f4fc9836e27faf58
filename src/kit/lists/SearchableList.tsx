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
  /** The server's name for this order. */
  sortText: string;
}

type Rows<T> = Pick<PagedListProps<T>, 'page' | 'renderItem' | 'isLoading' | 'hasFailed' | 'emptyText' | 'label'>;

interface SearchableListProps<T> extends Rows<T> {
  placeHolder: string;
  filters: { keywords: string | null };
  onChangeKeywords: (keywords: string | null) => void;
  /** The first of them is chosen whenever the list opens. */
  sortingTypes: ListSortingType[];
  /** The order and the filters of the last request, if they are known. */
  asked: Search | null;
  onSearch: (question: { page: number; order: string }) => void;
  /** Create one for each kind of list, outside the component: the typed text is searched for even after an unmount. */
  typing: Debounce;
  hasFilter?: boolean;
  openFilter?: () => void;
}

/** A list that is loaded page by page, with a search box above it and a bar to sort and filter it. */
export function SearchableList<T>(props: SearchableListProps<T>) {
  const { page, isLoading, hasFailed, filters, sortingTypes, asked, typing } = props;
  const [sortingId, setSortingId] = useState(sortingTypes[0].id);
  const [isSorting, setIsSorting] = useState(false);
  const [askedPage, setAskedPage] = useState(1);
  const list = useRef<PagedListCommands>(null);

  // The filter page may have begun another search while it covered this list: take over its order and its first page.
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

  // A first page replaces the rows on show, so its loader or failure is shown above them, not below.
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
