/*
 * Lays out the controls at the top of the camera view: the button that closes it, the switch
 * between homes and agencies, and the filter button, which only opens the dialog by way of the
 * store.
 */
import { useAppDispatch } from '../../core/store/store';
import { createChangeAdvertisementsFilterModalVisibilityStatusAction } from '../actions';
import { useAr } from '../generation';
import { CornerButton } from './CornerButton';
import { TopButtonsComponent } from './TopButtonsComponent';

function FilterButtonComponent() {
  const dispatch = useAppDispatch();
  // The type filter applies to homes alone, so agencies get no button for it.
  if (useAr((ar) => ar.status.mode) !== 'advertisements') return null;
  return (
    <CornerButton
      icon="filter"
      onPress={() => dispatch(createChangeAdvertisementsFilterModalVisibilityStatusAction(true))}
    />
  );
}

export function ArTopBarComponent({ onBack }: { onBack: () => void }) {
  return (
    <>
      <CornerButton icon="cancel" onPress={onBack} />
      <TopButtonsComponent />
      <FilterButtonComponent />
    </>
  );
}
