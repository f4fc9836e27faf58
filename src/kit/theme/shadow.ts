import { Platform, type ViewStyle } from 'react-native';

const ANDROID_9 = 28;

/**
 * A box's shadow, in the words of CSS. Android before 9 draws none, so there a thin line keeps the box's edge: unlike a
 * border or an elevation, an outline moves nothing and changes no order.
 */
export const shadow = (boxShadow: string): ViewStyle =>
  Platform.OS === 'android' && Platform.Version < ANDROID_9
    ? { outlineWidth: 1, outlineColor: '#0000001a' }
    : { boxShadow };

/** Takes the shadow off a box that has one. */
export const noShadow: ViewStyle = { boxShadow: 'none', outlineWidth: 0 };
