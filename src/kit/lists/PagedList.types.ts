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
  /** Keep it the same from one render to the next: a new function renders all rows anew. */
  renderItem: (item: T, index: number) => ReactElement | null;
  /** By default an item's `id`. Each is rendered once, and items without one always. */
  keyOf?: (item: T, index: number) => ItemKey;
  /** A request of this list is running: a loader at the foot, or in the middle of an empty list. */
  isLoading: boolean;
  /** The last request failed: the list says so and offers `onRetry`, the rows that are there stay. */
  hasFailed?: boolean;
  /** By default asks for the page that failed. */
  onRetry?: () => void;
  /** Said when a good answer held nothing. */
  emptyText?: string;
  /** In place of the text. */
  empty?: ReactNode;
  /** Asks for a page. Called once for each page, and again only after it failed. */
  onLoadPage: (page: number) => void;
  /** How much of the visible height may be left below before the next page is asked for. */
  nearEnd?: number;
  header?: ReactElement;
  footer?: ReactElement;
  /** Pulling the list down calls this. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  columns?: number;
  /** The height of a row with its gap, if all are alike: far jumps land at once. */
  itemHeight?: number;
  gap?: number;
  /** Of the list's frame, which fills its parent by default. It needs a height of its own or a parent that has one. */
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  label?: string;
}
