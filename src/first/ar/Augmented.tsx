/*
 * Shows the shared camera screen in its "scene" view with the `firstGeneration` settings; going
 * back dispatches a navigation action.
 */
import { CameraScreen } from '../../ar/CameraScreen';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { firstGeneration } from './generation';

export default function Augmented() {
  const dispatch = useAppDispatch();
  return <CameraScreen view="scene" generation={firstGeneration} onBack={() => dispatch(createNavigationGoBack())} />;
}
