import { type ReactNode, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useIsOnTop } from '../../core/navigation/screen';
import { createChangeMapCenterPointAction } from '../../core/store/public';
import { type StoreState, useAppDispatch, useAppStore } from '../../core/store/store';
import { MapView } from '../../platform/map/Map';
import type { MapCommands } from '../../platform/map/types';
import { useLatest } from '../../platform/useLatest';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { MapPoint, MapRegion } from '../../reference/places/geo';
import { convertMapPointFormatFromGeoJSON, convertMapPointFormatToGeoJSON } from '../../reference/places/geometry';
import { defaultRegion } from '../../reference/places/region';
import { PopoverComponent } from '../dialogs/Popover';
import { TextBox } from '../fields/text/TextBox';
import { ImageCatalogue } from '../pictures/images';
import { colors } from '../theme/colors';
import { OwnPositionButton } from './OwnPositionButton';

interface CenterPinMapProps {
  address: string | null;
  onChangeAddress: (text: string) => void;
  /** Shown in a bubble above the pin. */
  hint?: string;
  /** Called many times a second while the map moves, so debounce it. Only called once the user has moved the map. */
  onRegionChange: (region: MapRegion) => void;
  /** Rendered between the address and the map. */
  children?: ReactNode;
}

const spans = { latitudeDelta: 0.02, longitudeDelta: 0.013 };
const PIN_SIZE = 40;

/** The map opens on the region that was chosen last. */
export function firstViewOf(state: StoreState): MapRegion {
  const { coordinates } = state.public.map_center_region.center_point ?? defaultRegion.center_point;
  return { ...convertMapPointFormatFromGeoJSON(coordinates), ...spans };
}

/** An address field over a map that moves under a fixed pin. */
export function CenterPinMap(props: CenterPinMapProps) {
  const { address, onChangeAddress, hint, onRegionChange, children } = props;
  const dispatch = useAppDispatch();
  const isOnTop = useLatest(useIsOnTop());
  const map = useRef<MapCommands>(null);
  const isChoosing = useRef(false);
  const firstView = firstViewOf(useAppStore().getState());

  const goTo = (place: MapPoint) => {
    // The position may be found only when the user is already in a later step, which uses the place chosen before.
    if (!isOnTop.current) return;
    isChoosing.current = true;
    dispatch(
      createChangeMapCenterPointAction({ ...convertMapPointFormatToGeoJSON(place), ...spans, shouldUpdateMap: true }),
    );
    map.current?.animateToRegion({ ...place, ...spans });
  };

  // Nothing is chosen until the user has moved the map, with a gesture or with the position button.
  const report = (region: MapRegion) => {
    if (isChoosing.current) onRegionChange(region);
  };

  return (
    <View style={styles.fill}>
      <TextBox
        aria-label="جزئیات آدرس"
        value={address ?? ''}
        onChangeText={onChangeAddress}
        placeholder={InterfaceDictionary.address_details.fa}
        placeholderTextColor="#A2AABB"
        containerStyle={styles.field}
        style={styles.address}
      />
      {children}
      <View style={styles.fill}>
        <MapView
          ref={map}
          style={styles.fill}
          initialRegion={firstView}
          onDrag={() => {
            isChoosing.current = true;
          }}
          onRegionChange={report}
          onRegionChangeComplete={report}
        />
        <View pointerEvents="none" style={styles.upperHalf}>
          {!!hint && (
            <PopoverComponent
              isInFlow
              text={hint}
              textSize={11}
              textColor={colors.dark}
              popoverBackgroundColor={colors.white}
              trienglePos="bottomCenter"
            />
          )}
          <Image aria-hidden source={ImageCatalogue.pin.sale.normal} resizeMode="contain" style={styles.pin} />
        </View>
        <OwnPositionButton onFound={goTo} timeout={100_000} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: { marginHorizontal: 20, marginVertical: 12 },
  address: {
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 20,
    textAlign: 'right',
    writingDirection: 'rtl',
    fontSize: 12,
    color: colors.black,
  },
  // Its lower edge is in the middle of the map, where the pin's tip has to be.
  upperHalf: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: '50%',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 5,
  },
  pin: { width: PIN_SIZE, height: PIN_SIZE },
});
