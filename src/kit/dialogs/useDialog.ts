import { useEffect, useState } from 'react';

type Step = () => void;

/**
 * Whether a dialog is open. Each render of its parent sets it to the parent's flag; in between, the dialog's own
 * controls close it. So if the parent doesn't clear its flag, the dialog opens again at the parent's next render.
 *
 * `close` hides the dialog and then runs the steps, in order.
 */
export function useDialog(
  /** The dialog's own props: they are a new object exactly when the parent has rendered. */
  props: object,
  /** The parent's flag; without one the dialog stays as it is. */
  isVisible: boolean | undefined,
  /** Whether the first render already counts. */
  opensAtOnce = false,
) {
  const [own, setOwn] = useState<{ isOpen: boolean; props: object; steps?: Step[] }>({
    isOpen: opensAtOnce && !!isVisible,
    props,
  });

  const follows = props !== own.props && !own.steps && isVisible !== undefined && isVisible !== own.isOpen;
  if (follows) setOwn({ isOpen: isVisible, props });

  useEffect(() => {
    if (!own.steps) return;
    setOwn({ isOpen: false, props });
    for (const step of own.steps) step();
  }, [own, props]);

  const isOpen = follows ? isVisible : own.isOpen;
  return {
    isOpen,
    close: (...steps: (Step | undefined)[]) => {
      if (isOpen) setOwn({ isOpen: false, props, steps: steps.filter((step) => step !== undefined) });
    },
  };
}
