import { hideModal } from '../core/store/message';
import { useAppDispatch, useAppSelector } from '../core/store/store';
import { MessageBox } from '../kit/dialogs/MessageBox';
import { useHasBeen } from '../kit/useHasBeen';

/** The one message box of the app, for failed calls and push notifications. */
export function GlobalModalComponent() {
  const dispatch = useAppDispatch();
  const { isVisible, titleText, text, dismissText } = useAppSelector((state) => state.globalModal);
  const hide = () => dispatch(hideModal());
  // Not rendered before the first message: that would slow down the start, and most runs never show one.
  if (!useHasBeen(isVisible)) return null;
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
