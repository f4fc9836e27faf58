import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Makes a PNG of a view that has been laid out, even outside the screen, and returns the picture's address. */
export const captureView = async (view: View): Promise<string> => captureRef(view, { format: 'png', quality: 1 });
