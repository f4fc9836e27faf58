import { Platform } from 'react-native';
import { useScreen } from '../../theme/screen';

/** On Android, a drag that begins nearer to the screen's edge is the system's back gesture. */
const MARGIN = Platform.OS === 'android' ? 40 : 25;

/** The length of a slider across the whole screen. */
export const useLongestTrack = () => useScreen().width - 2 * MARGIN;
