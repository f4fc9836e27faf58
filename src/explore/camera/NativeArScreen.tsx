/*
 * Opens the camera screen in its "native" view, with this generation's settings and history.
 */
import { CameraScreen } from '../../ar/CameraScreen';
import { useTabHistory } from '../history';
import { exploreGeneration } from './generation';

export default function NativeArScreen() {
  return <CameraScreen view="native" generation={exploreGeneration} onBack={useTabHistory().goBack} />;
}
