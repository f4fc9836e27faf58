import { Component, type ComponentType, lazy, type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logFailure } from '../core/http/send';
import { somethingFailed } from '../core/message';
import { colors } from './colors';
import { ListNotice } from './lists/ListNotice';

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

/** A component whose code is fetched when it is first drawn. What fails there fails alone, and can be tried again. */
export function loadable<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Loaded = lazy(load);
  // biome-ignore lint/correctness/noComponentHookFactories: each is made once, where its module loads
  return function Loadable(props: Props) {
    const [attempt, setAttempt] = useState(0);
    const retry = () => {
      Loaded = lazy(load);
      setAttempt(attempt + 1);
    };
    return (
      <Boundary key={attempt} onRetry={retry}>
        <Loaded {...props} />
      </Boundary>
    );
  };
}

const styles = StyleSheet.create({
  failed: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
});
