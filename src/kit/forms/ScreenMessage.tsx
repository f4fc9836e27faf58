import { useIsOnTop } from '../../core/navigation/screen';
import { useAppSelector } from '../../core/store/store';
import { InfoModalComponent } from '../dialogs/InfoModalComponent';

/** Whether a screen may show its own message: it is on top of the stack, and the global message is closed. */
export function useMaySpeak() {
  const isOnTop = useIsOnTop();
  const isTold = useAppSelector((state) => state.globalModal.isVisible);
  return isOnTop && !isTold;
}

/** A screen's own message. */
export function ScreenMessage({ text, onHide }: { text: string | null; onHide: () => void }) {
  const maySpeak = useMaySpeak();
  return <InfoModalComponent visibility={text !== null && maySpeak} text={text ?? ''} onHide={onHide} />;
}
