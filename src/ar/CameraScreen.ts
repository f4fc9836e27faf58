import { loadable } from '../kit/loading/loadable';

/**
 * The homes and agencies around, seen through the camera. The four screens that show it all load its code through this
 * file, so that it stays out of the script that all screens share.
 */
export const CameraScreen = loadable(() => import('./ArVisit'));
