/*
 * Lets the user pick a starting point for the map of regions, either the device's own position or
 * a major city. Both ways end in `openRegionsAt`, which stores the centre and moves on to the map.
 * The choice is only a view position; no city is saved to the agent here.
 */
import { StyleSheet, View } from 'react-native';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { createChangeMapCenterPointCoordinatesAction } from '../../core/store/public';
import { useAppDispatch } from '../../core/store/store';
import { MyLocationButton } from '../../kit/map/MyLocationButton';
import { useOwnPosition } from '../../kit/map/useOwnPosition';
import { StepBar } from '../../kit/steps/StepBar';
import { StepScreen } from '../../kit/steps/StepScreen';
import type { GeoPoint } from '../../reference/places/geo';
import { MajorCityCatalogue } from '../../reference/places/majorCities';
import { CityTiles } from '../../wizard/city/CityTiles';
import { searchCityAndRegionStrings as strings } from '../../wizard/city/strings';

/** Chooses where the map of regions opens. */
export default function CreateAgentSelectCity() {
  const dispatch = useAppDispatch();
  const openRegionsAt = (coordinates: GeoPoint['coordinates']) => {
    // The centre is stored before the navigation, so that it is already in place when the map
    // screen opens.
    dispatch(createChangeMapCenterPointCoordinatesAction(coordinates));
    dispatch(createNavigate('SelectRegionsTab'));
  };
  // Coordinates are ordered longitude first, so latitude 35.7 and longitude 51.4 become `[51.4,
  // 35.7]`. Swapping them would open the map at a different place.
  const { isFinding, find } = useOwnPosition(({ longitude, latitude }) => openRegionsAt([longitude, latitude]), 20_000);
  return (
    <StepScreen bar={<StepBar title={strings.choose_city.fa} onBack={() => dispatch(createNavigationGoBack())} />}>
      <View style={styles.position}>
        <MyLocationButton text={strings.my_current_location.fa} isFinding={isFinding} onPress={find} />
      </View>
      <CityTiles
        cities={MajorCityCatalogue}
        footer="و سایر شهر های ایران"
        onChoose={({ coordinates }) => openRegionsAt(coordinates)}
      />
    </StepScreen>
  );
}

const styles = StyleSheet.create({ position: { paddingTop: 8 } });
