import { LinearGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';
import type { Gradient } from './looks';

/** A background with a gradient from its top left corner to the middle of its lower edge. */
export const Slope = ({ gradient, ...rest }: ViewProps & { gradient: Gradient }) => (
  <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 0.5, y: 1 }} {...rest} />
);
