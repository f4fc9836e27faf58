import { type ComponentType, createContext, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { ErrorBoundary } from './ErrorBoundary';
import { FailedScreen } from './FailedScreen';
import { ScreenLoader } from './ScreenLoader';

export interface Recovery {
  /** Fetches the screen's record from the server again. */
  reload?: () => unknown;
  /** Calls `onNewRecord` when the store gets another copy of that record. Returns a function that stops this. */
  watch?: (onNewRecord: () => void) => () => void;
  close?: () => void;
}

const noRecovery: Recovery = {};

/** How the user can recover from a screen that has failed. The navigator provides it for whole screens only. */
export const RecoveryContext = createContext(noRecovery);

interface Code<Props> {
  load: () => Promise<{ default: ComponentType<Props> }>;
  /** Set once it has been loaded. */
  component?: ComponentType<Props>;
}

async function fetchCode<Props>(code: Code<Props>) {
  code.component ??= (await code.load()).default;
  return code.component;
}

/** Doesn't use `Suspense`, since React would then show the loaded component up to a third of a second late. */
function Loaded<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const [Content, setContent] = useState(() => code.component);
  const [failure, setFailure] = useState<{ error: unknown }>();
  useLayoutEffect(() => {
    if (Content) return;
    fetchCode(code).then(
      (component) => setContent(() => component),
      (error) => setFailure({ error }),
    );
  }, [code, Content]);
  if (failure) throw failure.error;
  return Content ? <Content {...props} /> : <ScreenLoader />;
}

function Failed({ hasCode, renderAgain }: { hasCode: boolean; renderAgain: () => void }) {
  const { reload, watch, close } = useContext(RecoveryContext);
  useEffect(() => watch?.(renderAgain), [watch, renderAgain]);
  const retry = async () => {
    if (hasCode) await reload?.();
    renderAgain();
  };
  return <FailedScreen onRetry={retry} onClose={close} />;
}

/** A component whose code is loaded at its first render. If it fails to load or to render, only it can't be shown. */
export function loadable<Props extends object>(load: Code<Props>['load']) {
  const code: Code<Props> = { load };
  /** Loads the code in advance, so that the component can be shown immediately. */
  const preload = async () => {
    await fetchCode(code);
  };
  // biome-ignore lint/correctness/noComponentHookFactories: each is made once, where its module loads
  function Loadable(props: Props) {
    return (
      <ErrorBoundary fallback={(renderAgain) => <Failed hasCode={!!code.component} renderAgain={renderAgain} />}>
        <RecoveryContext value={noRecovery}>
          <Loaded code={code} props={props} />
        </RecoveryContext>
      </ErrorBoundary>
    );
  }
  return Object.assign(Loadable, { preload });
}
