import { Platform, type ViewStyle } from 'react-native';

const ANDROID_9 = 28;

/**
 * A box's shadow, in CSS syntax. Android before 9 can't draw it, so there the box gets a thin outline: unlike a border
 * or an elevation, that changes neither the layout nor the drawing order.
 */
export const shadow = (boxShadow: string): ViewStyle =>
  Platform.OS === 'android' && Platform.Version < ANDROID_9
    ? { outlineWidth: 1, outlineColor: '#0000001a' }
    : { boxShadow };

/** Removes the shadow of a box. */
export const noShadow: ViewStyle = { boxShadow: 'none', outlineWidth: 0 };
