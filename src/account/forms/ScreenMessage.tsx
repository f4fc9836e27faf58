import { useIsOnTop } from '../../core/screen';
import { useAppSelector } from '../../core/store';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';

/** A screen's own message. It waits for the global one to be read, and for its screen to be in sight. */
export function ScreenMessage({ text, onHide }: { text: string | null; onHide: () => void }) {
  const isOnTop = useIsOnTop();
  const isTold = useAppSelector((state) => state.globalModal.isVisible);
  return <InfoModalComponent visibility={text !== null && isOnTop && !isTold} text={text ?? ''} onHide={onHide} />;
}
