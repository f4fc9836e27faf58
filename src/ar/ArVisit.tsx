/*
 * Shows the camera view of one kind, `scene` or native, and puts a page with the problem in its
 * place when `useVisit` reports one. Both pages can retry and go back, but only the camera page
 * can report a failure of the camera.
 */
import { StyleSheet, View } from 'react-native';
import { useIsOnTop } from '../core/navigation/screen';
import { colors } from '../kit/theme/colors';
import { StatusBarLook } from '../platform/shell/statusBar';
import { type ArGeneration, GenerationContext, useGeneration } from './generation';
import { ProblemPage } from './overlays/ProblemPage';
import { NativePage } from './scene/NativePage';
import { ScenePage } from './scene/ScenePage';
import type { ArView } from './types';
import { useVisit } from './useVisit';

interface VisitProps {
  view: ArView;
  onBack: () => void;
}

function Visit({ view, onBack }: VisitProps) {
  const { isFullScreen } = useGeneration();
  const isOnTop = useIsOnTop();
  const { problem, retry, onCameraFailure } = useVisit(view);
  const Page = view === 'scene' ? ScenePage : NativePage;
  // The status bar is hidden only while this screen is on top, so a screen opened over it isn't
  // affected.
  return (
    <View style={styles.screen}>
      {isFullScreen && isOnTop && <StatusBarLook content="light" isHidden />}
      {problem ? (
        <ProblemPage text={problem} onRetry={retry} onBack={onBack} />
      ) : (
        <Page onBack={onBack} onRetry={retry} onCameraFailure={onCameraFailure} />
      )}
    </View>
  );
}

/**
 * The provider has to be outside `Visit`, which reads the generation itself.
 */
export default function ArVisit({ generation, ...visit }: VisitProps & { generation: ArGeneration }) {
  return (
    <GenerationContext value={generation}>
      <Visit {...visit} />
    </GenerationContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.black } });
