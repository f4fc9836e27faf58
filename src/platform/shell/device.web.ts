/*
 * Takes the build number from release.json alone, with no native lookup.
 */
import release from '../../../release.json';

export const buildNumber = (): number => release.build;
