import * as Application from 'expo-application';
import release from '../../../release.json';

/** The number of the build that runs, as the stores count them. */
export const buildNumber = (): number => Number(Application.nativeBuildVersion) || release.build;
