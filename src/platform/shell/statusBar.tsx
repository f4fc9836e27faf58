import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';

export type StatusBarProps = {
  /** Whether the clock and its neighbours are drawn dark or light. */
  content: 'dark' | 'light';
  /** The colour behind them; the screen runs under the bar when it is translucent. */
  color?: string;
  isHidden?: boolean;
};

/** How the phone's status bar looks while this is mounted. */
export function StatusBarLook({ content, color = 'transparent', isHidden }: StatusBarProps): ReactNode {
  return <StatusBar translucent hidden={isHidden} backgroundColor={color} barStyle={`${content}-content`} />;
}
