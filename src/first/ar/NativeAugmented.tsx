/*
 * Shows the same shared camera screen, but in its "native" view, with the `firstGeneration`
 * settings; going back dispatches a navigation action.
 */
import { CameraScreen } from '../../ar/CameraScreen';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { firstGeneration } from './generation';

export default function NativeAugmented() {
  const dispatch = useAppDispatch();
  return <CameraScreen view="native" generation={firstGeneration} onBack={() => dispatch(createNavigationGoBack())} />;
}
