/*
 * Builds a `RefreshControl` and hands it to the list through `children`, which has to attach it
 * for pulling to work.
 */
import type { ReactElement } from 'react';
import {
  RefreshControl,
  type RefreshControlProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../theme/colors';

export interface PullToRefreshProps {
  onRefresh?: () => void;
  isRefreshing: boolean;
  style?: StyleProp<ViewStyle>;
  /** Renders the list. It has to pass `control` on as its `refreshControl`. */
  children: (control: ReactElement<RefreshControlProps> | undefined) => ReactElement;
}

export function PullToRefresh({ onRefresh, isRefreshing, style, children }: PullToRefreshProps) {
  // Without `onRefresh` this is undefined, and the list cannot be pulled.
  const control = onRefresh && (
    <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} colors={[colors.blue]} />
  );
  // A given style replaces `flex: 1` and isn't merged with it.
  return <View style={style ?? styles.full}>{children(control)}</View>;
}

const styles = StyleSheet.create({ full: { flex: 1 } });
