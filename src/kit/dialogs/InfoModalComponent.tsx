import { MessageBox } from './MessageBox';
import { useDialog } from './useDialog';

interface InfoModalProps {
  /** True opens the dialog. Only its own controls close it. */
  visibility: boolean;
  titleText?: string;
  text?: string;
  dismissText?: string;
  onDismiss?: () => void;
  /** After every way of closing. The parent clears its flag here. */
  onHide?: () => void;
}

/** A message that is opened by a flag of its screen. */
export function InfoModalComponent(props: InfoModalProps) {
  const { visibility, titleText = '', text = '...', dismissText = 'متوجه شدم', onDismiss, onHide } = props;
  const { isOpen, close } = useDialog(props, visibility || undefined);
  return (
    <MessageBox
      isOpen={isOpen}
      titleText={titleText}
      text={text}
      dismissText={dismissText}
      onClose={() => close(onHide)}
      onDismiss={() => {
        close(onHide);
        onDismiss?.();
      }}
    />
  );
}
