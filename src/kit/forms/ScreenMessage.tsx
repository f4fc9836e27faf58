import { useIsOnTop } from '../../core/navigation/screen';
import { useAppSelector } from '../../core/store/store';
import { InfoModalComponent } from '../dialogs/InfoModalComponent';

/** Whether it is a screen's turn to speak: it is in sight, and the global message has been read. */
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
