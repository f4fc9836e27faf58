import { useEffect, useState } from 'react';
import { useAppSelector } from '../core/store/store';
import { useHasBeen } from '../kit/useHasBeen';
import type { GlobalMessageBox } from './GlobalMessageBox';

/** The one message box of the app, for failed calls and push notifications. */
export function GlobalModalComponent() {
  const message = useAppSelector((state) => state.globalModal);
  const [Box, setBox] = useState<typeof GlobalMessageBox>();
  // Loaded right after the first picture, which doesn't need it: without a connection, a message would come too late.
  // biome-ignore lint/correctness/useExhaustiveDependencies: if that has failed, the next message tries again
  useEffect(() => {
    if (Box) return;
    import('./GlobalMessageBox').then(
      (module) => setBox(() => module.GlobalMessageBox),
      () => {},
    );
  }, [Box, message]);
  // Not rendered before the first message: that would slow down the start, and most runs never show one.
  return useHasBeen(message.isVisible) && Box ? <Box /> : null;
}
