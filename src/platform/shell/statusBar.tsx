import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';

export type StatusBarProps = {
  /** The colour of the clock and the icons. */
  content: 'dark' | 'light';
  /** The background colour. If it is translucent, the screen is visible behind the bar. */
  color?: string;
  isHidden?: boolean;
};

/** How the phone's status bar looks while this is mounted. */
export function StatusBarLook({ content, color = 'transparent', isHidden }: StatusBarProps): ReactNode {
  return <StatusBar translucent hidden={isHidden} backgroundColor={color} barStyle={`${content}-content`} />;
}
