/*
 * Lets the user look for a place by typing, or take their own position, and applies the choice to
 * the map. Typed text waits in a debounce before `requestLoadRegions` is dispatched; the answer
 * comes back through the store branch `search_city_and_region` and is turned into rows by
 * `searchProvider`. A pressed row and a found position both end in `choose`, where the flags of
 * that branch decide whether the map moves and which page comes next.
 */
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { createDebounce } from '../../core/debounce';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { SearchInput } from '../../kit/fields/text/SearchInput';
import { Header } from '../../kit/layout/Header';
import { ListNotice } from '../../kit/lists/ListNotice';
import { PagedList } from '../../kit/lists/PagedList';
import { Indicator } from '../../kit/loading/Indicator';
import { useOwnPosition } from '../../kit/map/useOwnPosition';
import { images } from '../../kit/pictures/images';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { KeyboardRoom } from '../../platform/shell/keyboard';
import { useLatest } from '../../platform/useLatest';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { MapPoint } from '../../reference/places/geo';
import { createChangeCenterPointAction } from '../actions';
import { useTabHistory } from '../history';
import { clearRegions } from './actions';
import { stopSearch } from './geocoder';
import { requestLoadRegions, searchProvider } from './providers';

/**
 * In milliseconds, counted from the last change of the text, as each change cancels the waiting
 * search and schedules another.
 */
const typingPause = 1000;
const noKey = () => null;

/** Finds a city, a neighbourhood or a street, and takes the map there. */
export default function SearchCityAndRegionComponent() {
  const dispatch = useAppDispatch();
  const { push, goBack } = useTabHistory();
  const { regions, isFetching, hasFailed, shouldSetCenterPoint, navigateTo, shouldGoBack } = useAppSelector(
    ({ r }) => r.search_city_and_region,
  );
  const [text, setText] = useState('');
  // Kept in state so that one debounce lasts as long as the page. A new one on each render could
  // not cancel the timer of the one before.
  const [typing] = useState(() => createDebounce(typingPause));

  // Before the first paint, which would show the places of an earlier visit.
  useLayoutEffect(() => {
    dispatch(clearRegions());
  }, [dispatch]);
  // Both steps are needed: the debounce may hold a search that is not sent yet, and `stopSearch`
  // aborts one under way and dispatches `stopped`.
  const stop = useCallback(() => {
    typing.cancel();
    dispatch(stopSearch());
  }, [dispatch, typing]);
  // The effect does nothing but return its cleanup, so `stop` runs when the page is closed.
  useEffect(() => stop, [stop]);

  // Sends without the typing pause. The retry button calls it directly.
  const search = (name: string, page = 1) => dispatch(requestLoadRegions({ name, parentId: null, page }));
  const load = (name: string, page = 1) => {
    // Cancels the search for the earlier text.
    stop();
    typing.schedule(() => search(name, page));
  };
  // An emptied field starts no search. The list and the failure notice both need a text, so they
  // disappear with it.
  const type = (typed: string | null) => {
    setText(typed ?? '');
    if (typed) load(typed);
    else stop();
  };

  // The flags are independent of each other: one choice can move the map and also leave the page.
  // The `true` goes with the point so that the map itself moves there, not just the stored centre.
  const choose = (place: MapPoint) => {
    if (shouldSetCenterPoint) dispatch(createChangeCenterPointAction(place, true));
    if (navigateTo) push(navigateTo);
    if (shouldGoBack) goBack();
  };
  // `renderRow` calls `choose` through this ref, so it keeps its identity between renders and
  // still acts on the current flags.
  const newestChoose = useLatest(choose);
  // Hands on only the coordinates, so an own position brings no zoom, while a place from the
  // provider may have one.
  const { isFinding, find } = useOwnPosition(({ latitude, longitude }) => choose({ latitude, longitude }), 100_000);

  const answer = regions as Parameters<typeof searchProvider.getDataArray>[0];
  // Rebuilt only when the answer changes, so typing alone does not give the list a new page
  // object.
  const page = useMemo(() => ({ ...answer, data: searchProvider.getDataArray(answer) }), [answer]);
  const renderRow = useCallback(
    (place: (typeof page.data)[number]) =>
      searchProvider.itemExtractor(place, (chosen) => newestChoose.current(searchProvider.getLatLng(chosen))),
    [newestChoose],
  );

  return (
    <KeyboardRoom style={styles.page}>
      <Header text={text ? 'انتخاب محله' : 'انتخاب شهر'} onPressClose={() => goBack()} />
      <View style={styles.search}>
        <SearchInput autoFocus value={text} onChange={type} placeHolder="شهر یا محله مورد نظر خود را وارد کنید" />
      </View>
      <Touchable disabled={isFinding} onPress={find} style={styles.position}>
        <Image source={images.general.currentLocationArrow} resizeMode="contain" style={styles.arrow} />
        <Text.Small color={colors.blue}>موقعیت فعلی من</Text.Small>
      </Touchable>
      {!!text && hasFailed && (
        <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={() => search(text)} />
      )}
      {!!text && !hasFailed && 'results' in answer && (
        <PagedList
          page={page}
          keyOf={noKey}
          renderItem={renderRow}
          isLoading={false}
          emptyText="جایی با این نام پیدا نشد"
          onLoadPage={(number) => load(text, number)}
          nearEnd={0.8}
          label="مکان ها"
        />
      )}
      <Indicator isActive={isFetching || isFinding} pointerEvents="none" />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  search: { marginTop: 12 },
  position: {
    height: 44,
    marginTop: 8,
    paddingHorizontal: 20,
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 4,
  },
  arrow: { width: 16, height: 16 },
});
