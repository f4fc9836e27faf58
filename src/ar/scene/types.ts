import type { CameraProblem } from '../../platform/ar/camera';

export interface PageProps {
  onBack: () => void;
  /** Repeats the search that failed. */
  onRetry: () => void;
  onCameraFailure: (problem: CameraProblem) => void;
}
