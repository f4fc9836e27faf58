import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { createDebounce } from '../../core/debounce';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { type StoreState, useAppSelector, useAppStore } from '../../core/store/store';
import { ScreenMessage } from '../../kit/forms/ScreenMessage';
import { CenterPinMap, firstViewOf } from '../../kit/map/CenterPinMap';
import { StepBar } from '../../kit/steps/StepBar';
import { StepScreen } from '../../kit/steps/StepScreen';
import { createChangeAddressAction, createChangeLocationAction } from './actions';
import { filled, NO_ADDRESS } from './agencyForm';

/** The place in the form if the map opens elsewhere. It can't be confirmed there: a new one has to be chosen first. */
function formerPlaceOf(state: StoreState) {
  const { location } = state.agency.create.agency;
  const view = firstViewOf(state);
  const isInView =
    location &&
    Math.abs(location.latitude - view.latitude) <= view.latitudeDelta / 2 &&
    Math.abs(location.longitude - view.longitude) <= view.longitudeDelta / 2;
  return isInView ? null : location;
}

/** Where the agency is: the place under the pin and the rest of its address. Both go into the form as they change. */
export default function CreateAgencyAddress() {
  const { dispatch, getState } = useAppStore();
  const { address, location } = useAppSelector((state) => state.agency.create.agency);
  const [formerPlace] = useState(() => formerPlaceOf(getState()));
  const [complaint, setComplaint] = useState<string | null>(null);
  const [moving] = useState(() => createDebounce());
  useEffect(() => moving.flush, [moving]);

  // This skips the search screen, which lies between this screen and the form.
  const [searchKey] = useState(() => getState().values.goBackKey);
  const backToForm = () => dispatch(createNavigationGoBack(searchKey));
  const confirm = () => {
    Keyboard.dismiss();
    if (filled(address)) backToForm();
    else setComplaint(NO_ADDRESS);
  };

  return (
    <StepScreen
      bar={<StepBar title="انتخاب محله" onBack={() => dispatch(createNavigationGoBack())} onClose={backToForm} />}
      button={{ isEnable: location !== null && location !== formerPlace, onPress: confirm }}
    >
      <CenterPinMap
        address={address}
        onChangeAddress={(text) => dispatch(createChangeAddressAction(text || null))}
        hint="با جابجایی پین، مکان دقیق آژانس خود را مشخص نمائید."
        onRegionChange={(region) => moving.schedule(() => dispatch(createChangeLocationAction(region)))}
      />
      <ScreenMessage text={complaint} onHide={() => setComplaint(null)} />
    </StepScreen>
  );
}
