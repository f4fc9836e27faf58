/*
 * Lets the user pick a place by city tile, by typed name or by the device's position. The typed
 * text and the open city together decide whether tiles or a list of regions are shown, and each
 * change of them goes through `narrow`, except leaving a city. Every choice ends in `choosePlace`,
 * which stores the region for the map and then follows the route's params: move the map's centre,
 * open another page, or go back.
 */
import { useCallback, useLayoutEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import type { Route } from '../../core/navigation/routes';
import { useBackButton, useRoute } from '../../core/navigation/screen';
import { topRoute } from '../../core/navigation/stack';
import {
  type ChosenRegion,
  createChangeMapCenterPointAction,
  createChangeMapLocationRegionAction,
} from '../../core/store/public';
import { type Thunk, useAppDispatch } from '../../core/store/store';
import { setGoBackKey } from '../../core/store/values';
import { SearchInput } from '../../kit/fields/text/SearchInput';
import { PagedList } from '../../kit/lists/PagedList';
import { MyLocationButton } from '../../kit/map/MyLocationButton';
import { useOwnPosition } from '../../kit/map/useOwnPosition';
import { StepBar } from '../../kit/steps/StepBar';
import { StepScreen } from '../../kit/steps/StepScreen';
import { convertMapPointFormatToGeoJSON } from '../../reference/places/geometry';
import { cityShortcuts } from '../../reference/places/majorCities';
import type { Region } from '../../reference/places/region';
import { AdvertisementWizardTopBarComponent } from '../steps/AdvertisementWizardTopBarComponent';
import { CityTiles } from './CityTiles';
import { RegionRow } from './RegionRow';
import { searchCityAndRegionStrings as strings } from './strings';
import { useRegionSearch } from './useRegionSearch';

/**
 * Takes the route as it was when the choice began, so its key can be compared with the page now on
 * top.
 */
const choosePlace =
  (region: ChosenRegion, { key, params = {} }: Route<'SearchCityAndRegionFirstStep'>): Thunk =>
  (dispatch, getState) => {
    // The device's position may be found long after the user has chosen a row and left the page.
    if (topRoute(getState()).key !== key) return;
    Keyboard.dismiss();
    // The region is stored before any navigation, so the page that opens next already finds it.
    // For the device's position it holds a `center_point` and no name.
    dispatch(createChangeMapLocationRegionAction(region));
    if (params.setCenterPoint) {
      // Spread after the region's point, so the stored value is the GeoJSON point plus these three
      // fields.
      const view = { latitudeDelta: 0.04, longitudeDelta: 0.026, shouldUpdateMap: true };
      dispatch(createChangeMapCenterPointAction({ ...region.center_point, ...view }));
    }
    if (params.redirect_to) dispatch(createNavigate(params.redirect_to));
    if (params.goBack) dispatch(createNavigationGoBack());
  };

/** Chooses where the next map opens: a neighbourhood of a big city, any place by its name, or where the user is. */
export default function SearchCityAndRegionFirstStep() {
  const dispatch = useAppDispatch();
  const route = useRoute<'SearchCityAndRegionFirstStep'>();
  const [text, setText] = useState('');
  const [cityId, setCityId] = useState<number | null>(null);
  // `list` keeps `page`, `isLoading` and `hasFailed`, which are passed on to PagedList as they
  // are.
  const { search, loadPage, ...list } = useRegionSearch();

  useLayoutEffect(() => {
    dispatch(setGoBackKey(route.key));
  }, [dispatch, route.key]);

  // Typing keeps the open city, while a tile clears the text and sets the city. The search gets
  // both values as arguments because the new state is not readable until the next render.
  const narrow = (name: string, parentId: number | null) => {
    setText(name);
    setCityId(parentId);
    search(name, parentId);
  };
  // Returns whether a city was open. `cityId` is still the value of this render, so the result is
  // right even though the state has just been set to null.
  const leaveCity = () => {
    setCityId(null);
    return cityId !== null;
  };
  useBackButton(leaveCity);
  const close = () => dispatch(createNavigationGoBack());
  // Closes the page only if there was no city to leave: with city 460 open the first press clears
  // it, and the next one closes.
  const goBack = () => leaveCity() || close();

  // The position arrives as latitude and longitude, but regions carry GeoJSON points, which put
  // the longitude first.
  const { isFinding, find } = useOwnPosition(
    (position) => dispatch(choosePlace({ center_point: convertMapPointFormatToGeoJSON(position) }, route)),
    100_000,
  );
  // Keeps the same function while the user types, since neither `dispatch` nor the route changes
  // with the text.
  const renderRow = useCallback(
    (region: Region) => <RegionRow region={region} onPress={() => dispatch(choosePlace(region, route))} />,
    [dispatch, route],
  );

  // No text and no city shows the tiles. A text alone searches all regions, and a city alone lists
  // its regions with an empty name.
  const isCityMode = !text && cityId === null;
  const title = (isCityMode ? strings.choose_city : strings.choose_region).fa;
  // Both bars send their back button through `goBack`. The cross of StepBar skips that step and
  // closes at once, even with a city open.
  const bar =
    route.params?.redirect_to === 'AddAdvertisementFifthStep' ? (
      <AdvertisementWizardTopBarComponent childTextHeader={title} onBackPress={goBack} />
    ) : (
      // In other forms, the cross closes only this search.
      <StepBar title={title} onBack={goBack} onClose={close} />
    );

  return (
    <StepScreen bar={bar}>
      <View style={styles.search}>
        <SearchInput
          value={text}
          onChange={(typed) => narrow(typed ?? '', cityId)}
          placeHolder="شهر یا محله مورد نظر خود را وارد کنید"
          iconSize={text ? 16 : 20}
          isIconDisabled={!text}
        />
      </View>
      <MyLocationButton text={strings.my_current_location.fa} isFinding={isFinding} onPress={find} />
      {isCityMode ? (
        <CityTiles cities={cityShortcuts} footer="و سایر شهرهای ایران" onChoose={({ id }) => narrow('', id)} />
      ) : (
        <PagedList
          {...list}
          label="محله ها"
          renderItem={renderRow}
          itemHeight={48}
          emptyText="جایی با این نام پیدا نشد"
          onLoadPage={loadPage}
        />
      )}
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  search: { paddingTop: 16, paddingBottom: 4 },
});
