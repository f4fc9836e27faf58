/*
 * Searches regions by name and lists them in pages, with the selected ones on top. Each request
 * starts with a new value of `asked`: typing, loading a page and retrying all set it, and an
 * effect sends it. The typed text goes to the store at once, while the question waits for the
 * debounce. The rows are read from state.regionChildren.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createDebounce } from '../../core/debounce';
import { useAppDispatch } from '../../core/store/store';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { Region } from '../../reference/places/region';
import { SearchInput } from '../fields/text/SearchInput';
import { ListNotice } from '../lists/ListNotice';
import { PagedList } from '../lists/PagedList';
import type { PagedListCommands } from '../lists/PagedList.types';
import { Indicator } from '../loading/Indicator';
import { RegionListRowComponent } from './RegionListRowComponent';
import { type RegionSearch, requestLoadChildRegions } from './requests';
import { isAmong, toggleRegion, withSelectedFirst } from './selection';
import type { RegionActions, RegionPickerState } from './state';
import { useQuery } from './useQuery';

interface SelectRegionFromListProps {
  actions: RegionActions;
  state: RegionPickerState;
  placeHolder: string;
}

export function SelectRegionFromList({ actions, state, placeHolder }: SelectRegionFromListProps) {
  const { regionChildren, selectedRegions, searchText, isFetching } = state;
  const dispatch = useAppDispatch();
  const list = useRef<PagedListCommands>(null);
  // One debounce serves typing and paging, so a new text replaces a page that was about to be
  // asked for. As a state initialiser it is created once and survives renders.
  const [typing] = useState(createDebounce);
  // Starts with the text in the store, so a list that opens again repeats its last search. The
  // effect compares objects by identity, which is why a retry can send the same question with a
  // mere copy.
  const [asked, setAsked] = useState<RegionSearch>({ name: searchText });
  const { send, hasFailed } = useQuery(regionChildren);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each question is sent once
  useEffect(() => {
    // A new search starts at the top. A further page leaves the list where the user has scrolled
    // to.
    if (!asked.page || asked.page === 1) list.current?.scrollToTop({ isAnimated: false });
    send(requestLoadChildRegions(actions, asked));
  }, [asked]);
  // Drops a waiting question when the list closes.
  useEffect(() => typing.cancel, [typing]);

  const search = (name: string) => {
    typing.schedule(() => setAsked({ name, page: 1 }));
    // Not debounced, because the search box shows the text from the store.
    dispatch(actions.changeText(name));
  };
  // Until a newly typed text is searched for, the rows still belong to the old one.
  const loadPage = (page: number) => {
    if (asked.name === searchText) typing.schedule(() => setAsked({ name: searchText, page }));
  };

  // During a fetch and after a failure the list gets no next page, so it isn't offered one to
  // load. After a failure, the retry in the notice repeats the question that failed.
  const page = useMemo(
    () => ({
      ...regionChildren,
      data: withSelectedFirst(regionChildren.data, selectedRegions),
      ...((isFetching || hasFailed) && { next_page_url: null }),
    }),
    [regionChildren, selectedRegions, isFetching, hasFailed],
  );
  const renderRow = useCallback(
    (region: Region) => {
      const isSelected = isAmong(selectedRegions, region);
      const toggle = () => {
        dispatch(toggleRegion(actions, region, isSelected));
        // A region that has just been selected moves to the rows on top, so the list follows it
        // there.
        if (!isSelected) list.current?.scrollToTop();
      };
      return <RegionListRowComponent region={region} isSelected={isSelected} onPress={toggle} />;
    },
    [dispatch, actions, selectedRegions],
  );

  // Goes by the total and not by the rows, as selected regions are listed even when nothing
  // matches the search.
  const isNothingFound = !isFetching && !hasFailed && regionChildren.total === 0;
  return (
    <View style={styles.tab}>
      <View style={styles.search}>
        <SearchInput value={searchText} placeHolder={placeHolder} onChange={(text) => search(text ?? '')} />
      </View>
      {hasFailed && (
        <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={() => setAsked({ ...asked })} />
      )}
      <PagedList
        ref={list}
        label="محله ها"
        page={page}
        renderItem={renderRow}
        isLoading={isFetching}
        isRefreshing
        onLoadPage={loadPage}
        footer={isNothingFound ? <ListNotice text="محله ای با این نام پیدا نشد." /> : undefined}
      />
      <Indicator isActive={isFetching} pointerEvents="none" />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 }, search: { paddingVertical: 15 } });
