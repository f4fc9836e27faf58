/*
 * Opens the camera screen in its "scene" view, with this generation's settings and history.
 */
import { CameraScreen } from '../../ar/CameraScreen';
import { useTabHistory } from '../history';
import { exploreGeneration } from './generation';

export default function ArScreen() {
  return <CameraScreen view="scene" generation={exploreGeneration} onBack={useTabHistory().goBack} />;
}
