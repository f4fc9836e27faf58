import { loadable } from '../kit/loading/loadable';

/**
 * The homes and agencies around, seen through the camera. Four screens show it; fetched from this one place, its code
 * stays out of the script that all screens share.
 */
export const CameraScreen = loadable(() => import('./ArVisit'));
