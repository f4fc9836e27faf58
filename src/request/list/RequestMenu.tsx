/*
 * Opens a list of actions for one request from a button in the corner of its card. Viewing and
 * editing are dispatched with the request's id, while deletion goes through a second dialog and is
 * then handed to the caller. Both dialogs are always rendered, and two local flags decide which is
 * visible.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { createNavigate } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { Touchable } from '../../kit/buttons/Touchable';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { ListChoiceModalComponent } from '../../kit/dialogs/choice/ListChoiceModalComponent';
import { IconComponent } from '../../kit/pictures/icons';
import { colors } from '../../kit/theme/colors';
import { ACCENT } from '../card/looks';
import { updateRequest, updateRequestRegions, updateRequestVisiblity } from '../form/open';
import { showUserRequest } from '../profile/requests';
import type { BuyerRequestRecord } from '../types';
import { hasExpired } from './expiry';

/** The button that offers what can be done to a request. An expired one can only be looked at or deleted. */
export function RequestMenu({ request, onDelete }: { request: BuyerRequestRecord; onDelete: () => void }) {
  const { id } = request;
  const dispatch = useAppDispatch();
  // The two flags are separate because choosing deletion in the list opens the confirmation,
  // whichever way the list itself is closed.
  const [isUpdateModalVisible, setIsUpdateModalVisible] = useState(false);
  const [isConfirmModalVisible, setIsConfirmModalVisible] = useState(false);

  const navigateToRequestProfile = () => {
    // The profile screen is opened before its data is requested, so it is already on top when the
    // load begins.
    dispatch(createNavigate('RequestProfile'));
    dispatch(showUserRequest(id));
  };
  // Worked out on each render and not by a timer, so a request that expires while the card is
  // shown keeps its entries until the next render.
  const shouldHide = hasExpired(request);
  // Entries without shouldHide stay in the list, since undefined does not hide them. For an
  // expired request three of the five drop out, leaving view and delete. Give a new entry the flag
  // if it changes the request.
  const updateModalData = [
    { text: 'ویرایش اطلاعات درخواست', onPress: () => dispatch(updateRequest(id)), shouldHide },
    { text: 'تغییر محله ها', onPress: () => dispatch(updateRequestRegions(id)), shouldHide },
    { text: 'مشاهده درخواست', onPress: navigateToRequestProfile },
    { text: 'تغییر وضعیت درخواست', onPress: () => dispatch(updateRequestVisiblity(id)), shouldHide },
    { text: 'حذف درخواست', color: ACCENT, onPress: () => setIsConfirmModalVisible(true) },
  ];

  // Choosing deletion only shows the confirmation; onDelete runs from its yes button and nowhere
  // else.
  return (
    <>
      <Touchable aria-label="گزینه های درخواست" onPress={() => setIsUpdateModalVisible(true)} style={styles.button}>
        <IconComponent name="menu" size={22} color={colors.white} />
      </Touchable>
      <ListChoiceModalComponent
        isVisible={isUpdateModalVisible}
        title="ویرایش"
        data={updateModalData.filter((item) => !item.shouldHide).map((item) => ({ ...item, fontSize: 12 }))}
        onHide={() => setIsUpdateModalVisible(false)}
      />
      <ConfirmModalComponent
        isVisible={isConfirmModalVisible}
        text="آیا از حذف این درخواست مطمئن هستید؟"
        noText="انصراف"
        onPressYes={onDelete}
        onHide={() => setIsConfirmModalVisible(false)}
      />
    </>
  );
}

/**
 * Taken out of the layout and put in the right corner, opposite the crown or upgrade button that
 * TopCardComponent puts at the left.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
