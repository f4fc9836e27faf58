import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** A file of `assets/animations`, imported. */
  source: object;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays a Lottie animation. The phone's player pauses by itself while the view or the app isn't visible. */
export function Animation({ source, loop = true, style }: AnimationProps) {
  return (
    <LottieView
      source={source as React.ComponentProps<typeof LottieView>['source']}
      loop={loop}
      autoPlay
      style={style}
    />
  );
}
