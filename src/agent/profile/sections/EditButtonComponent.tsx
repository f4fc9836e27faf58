/*
 * Offers a choice between two edits when the button is pressed. The user's details are an ordinary
 * page, whereas the professional details open as a draft whose regions come from the signed-in
 * user's record.
 */
import { useState } from 'react';
import { createNavigate } from '../../../core/navigation/actions';
import { openDraft } from '../../../core/navigation/drafts';
import { type Thunk, useAppDispatch } from '../../../core/store/store';
import { ListChoiceModalComponent } from '../../../kit/dialogs/choice/ListChoiceModalComponent';
import { EditButton } from '../../../kit/profile/EditButton';
import { colors } from '../../../kit/theme/colors';
import { createSetSelectedRegionsMaster } from '../../form/actions';

// The user's own record has the regions even while only an item of a list is on show.
const goToCreateAgentForm = (): Thunk => (dispatch, getState) => {
  dispatch(openDraft('CreateAgentForm'));
  // Dispatched after the draft is opened, so that the regions land in the form that is now open.
  // Without an agent on the user's record, undefined is passed on.
  dispatch(createSetSelectedRegionsMaster(getState().auth.user?.agent?.regions));
};

export function EditButtonComponent() {
  const dispatch = useAppDispatch();
  // Belongs to this button alone; onHide sets it back to false, which lets the next press open the
  // choice again.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <EditButton onPress={() => setIsOpen(true)} />
      <ListChoiceModalComponent
        isVisible={isOpen}
        title="ویرایش"
        data={[
          {
            text: 'ویرایش مشخصات کاربری',
            color: colors.blue,
            fontSize: 12,
            onPress: () => dispatch(createNavigate('NormalUserUpdate')),
          },
          {
            text: 'ویرایش مشخصات شغلی',
            color: colors.green,
            fontSize: 12,
            onPress: () => dispatch(goToCreateAgentForm()),
          },
        ]}
        onHide={() => setIsOpen(false)}
      />
    </>
  );
}
