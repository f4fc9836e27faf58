/*
 * Moves of the map go through a debounce into the store as the estate's location, while the
 * address is dispatched at each change. The stored location decides whether the hint is shown and
 * the button enabled. Leaving the step must settle a move that is still waiting: going on flushes
 * it, going back cancels it. The same screen serves the wizard and, with `shouldUpdate`, a single
 * edit that is saved from here.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { createDebounce } from '../../core/debounce';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { useBackButton, useRoute } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { CenterPinMap } from '../../kit/map/CenterPinMap';
import { StepScreen } from '../../kit/steps/StepScreen';
import { InterfaceDictionary } from '../../reference/dictionary';
import { createChangeAddressAction, createChangeEstateLocationAction } from '../record/changes';
import { requestUpdateAdvertisement } from '../record/requests';
import { AdvertisementWizardTopBarComponent } from '../steps/AdvertisementWizardTopBarComponent';
import { ApproximateLocationBox } from './ApproximateLocationBox';

/** Asks for the place of the home with a pin on a map, for its address, and whether visitors see the exact place. */
export default function ChooseEstateLocationComponent() {
  const dispatch = useAppDispatch();
  const { shouldUpdate = false } = useRoute<'AddAdvertisementFifthStep'>().params ?? {};
  // Reduced to a boolean, since the hint and the button depend on whether there is a place, not on
  // its coordinates.
  const hasLocation = useAppSelector((state) => !!state.advertisement.store.estate.location);
  const address = useAppSelector((state) => state.advertisement.store.estate.address);
  // Outside an edit this stays false, so a fetch for another reason doesn't block the button.
  const isSaving = useAppSelector((state) => shouldUpdate && state.advertisement.store.isFetching);
  // The initializer makes one debounce per mounted screen. A new one at each render would lose
  // track of the move that is waiting.
  const [moving] = useState(() => createDebounce());
  useEffect(() => moving.cancel, [moving]);

  const goBack = () => {
    // Must come before the location is cleared, or the waiting move could store a place again
    // after the user has left.
    moving.cancel();
    dispatch(createChangeEstateLocationAction(null));
    dispatch(createNavigationGoBack());
    return true;
  };
  useBackButton(goBack);

  const goOn = () => {
    Keyboard.dismiss();
    // Stores the last move now. Otherwise a press soon after a drag would save, or carry on with,
    // the previous place.
    moving.flush();
    dispatch(shouldUpdate ? requestUpdateAdvertisement() : createNavigate('AddAdvertisementSixthStep'));
  };

  return (
    <StepScreen
      bar={
        <AdvertisementWizardTopBarComponent
          childTextHeader={InterfaceDictionary.choose_location.fa}
          shouldUpdate={shouldUpdate}
          onBackPress={goBack}
        />
      }
      button={{ isEnable: hasLocation && !isSaving, onPress: goOn }}
      isBusy={isSaving}
    >
      <CenterPinMap
        address={address}
        onChangeAddress={(text) => dispatch(createChangeAddressAction(text))}
        hint={hasLocation ? undefined : 'مکان دقیق ملک خود را مشخص کنید'}
        onRegionChange={(region) => moving.schedule(() => dispatch(createChangeEstateLocationAction(region)))}
      >
        <ApproximateLocationBox />
      </CenterPinMap>
    </StepScreen>
  );
}
