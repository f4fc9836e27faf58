import { Component, type ComponentType, type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logFailure } from '../../core/http/send';
import { somethingFailed } from '../../core/store/message';
import { ListNotice } from '../lists/ListNotice';
import { colors } from '../theme/colors';
import { ScreenLoader } from './ScreenLoader';

class Boundary extends Component<PropsWithChildren<{ onRetry: () => void }>, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    logFailure(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.failed}>
        <ListNotice text={somethingFailed} onRetry={this.props.onRetry} />
      </View>
    );
  }
}

interface Code<Props> {
  load: () => Promise<{ default: ComponentType<Props> }>;
  /** Once it has come. */
  component?: ComponentType<Props>;
}

async function fetchCode<Props>(code: Code<Props>) {
  code.component ??= (await code.load()).default;
  return code.component;
}

/** It does not suspend: React would hold back what has come for up to a third of a second. */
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

/** A component whose code is fetched when it is first drawn. What fails there fails alone, and can be tried again. */
export function loadable<Props extends object>(load: Code<Props>['load']) {
  const code: Code<Props> = { load };
  /** Fetches the code before it is needed, so that the component is there at once. */
  const preload = async () => {
    await fetchCode(code);
  };
  // biome-ignore lint/correctness/noComponentHookFactories: each is made once, where its module loads
  function Loadable(props: Props) {
    const [attempt, setAttempt] = useState(0);
    return (
      <Boundary key={attempt} onRetry={() => setAttempt(attempt + 1)}>
        <Loaded code={code} props={props} />
      </Boundary>
    );
  }
  return Object.assign(Loadable, { preload });
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
