/*
 * Connects the dialog to the message in the store. Both ways to close it dispatch hideModal, so
 * the store alone decides whether it is open.
 */
import { hideModal } from '../core/store/message';
import { useAppDispatch, useAppSelector } from '../core/store/store';
import { MessageBox } from '../kit/dialogs/MessageBox';

export function GlobalMessageBox() {
  const dispatch = useAppDispatch();
  const { isVisible, titleText, text, dismissText } = useAppSelector((state) => state.globalModal);
  const hide = () => dispatch(hideModal());
  return (
    <MessageBox
      isOpen={isVisible}
      titleText={titleText}
      text={text}
      dismissText={dismissText}
      onClose={hide}
      onDismiss={hide}
    />
  );
}
