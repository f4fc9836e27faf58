import * as Application from 'expo-application';
import release from '../../../release.json';

/** The build number of the running app, as in the stores. */
export const buildNumber = (): number => Number(Application.nativeBuildVersion) || release.build;
