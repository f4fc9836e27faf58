import { type ComponentType, createContext, useContext, useEffect, useLayoutEffect, useState } from 'react';
import { ErrorBoundary } from './ErrorBoundary';
import { FailedScreen } from './FailedScreen';
import { ScreenLoader } from './ScreenLoader';

export interface Recovery {
  /** Asks the server again for what the screen shows. */
  reload?: () => unknown;
  /** Tells when the store has another copy of that. Returns what ends the watch. */
  watch?: (onNewRecord: () => void) => () => void;
  close?: () => void;
}

const noRecovery: Recovery = {};

/** The ways out of a screen that has failed, as its navigator knows them. They are not for parts inside it. */
export const RecoveryContext = createContext(noRecovery);

interface Code<Props> {
  load: () => Promise<{ default: ComponentType<Props> }>;
  /** Once it has come. */
  component?: ComponentType<Props>;
}

async function fetchCode<Props>(code: Code<Props>) {
  code.component ??= (await code.load()).default;
  return code.component;
}

/** Without `Suspense`: React would show the loaded component up to a third of a second late. */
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

/** A component whose code is fetched at its first render. What fails there fails alone, and can be tried again. */
export function loadable<Props extends object>(load: Code<Props>['load']) {
  const code: Code<Props> = { load };
  /** Fetches the code before it is needed, so that the component is there at once. */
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
