import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Page } from '../../core/types';
import type { ItemKey } from './keys';

export interface PagedListCommands {
  scrollToTop(options?: { isAnimated?: boolean }): void;
}

export interface PagedListProps<T> {
  ref?: Ref<PagedListCommands>;
  /** The merged pages as the store holds them. */
  page: Pick<Page<T>, 'data'> & Partial<Pick<Page<T>, 'next_page_url'>> & { current_page?: number | string };
  /** Pass the same function at each render: a new one makes all rows render again. */
  renderItem: (item: T, index: number) => ReactElement | null;
  /** By default an item's `id`. Of several items with the same key only the first is rendered. */
  keyOf?: (item: T, index: number) => ItemKey;
  /** A request of this list is running: a loader at the foot, or in the middle of an empty list. */
  isLoading: boolean;
  /** The last request failed: the list keeps its rows, and shows the failure with a button for `onRetry`. */
  hasFailed?: boolean;
  /** By default it requests the page that failed. */
  onRetry?: () => void;
  /** Shown when the list is empty although its request succeeded. */
  emptyText?: string;
  /** Shown instead of that text. */
  empty?: ReactNode;
  /** Requests a page. Called once for each page, and again only after it has failed. */
  onLoadPage: (page: number) => void;
  /** The next page is requested when less than this is left below, as a share of the visible height. */
  nearEnd?: number;
  header?: ReactElement;
  footer?: ReactElement;
  /** Pulling the list down calls this. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  columns?: number;
  /** The height of a row with its gap, if all rows have the same: the list can then jump to any row at once. */
  itemHeight?: number;
  gap?: number;
  /** The style of the list's frame, which fills its parent by default. The frame or its parent needs a height. */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  label?: string;
}
