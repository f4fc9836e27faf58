import LottieView from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** A file of `assets/animations`, imported. */
  source: object;
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Plays a drawn animation. The phone's player rests by itself while the view or the app is out of sight. */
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
