import type { Page } from 'playwright-core';
import { createNavigate } from '../src/core/navigation/actions';
import type { RouteName } from '../src/core/navigation/routes';
import type { Action } from '../src/core/store/actions';
import type { StoreState } from '../src/core/store/store';

type Store = { dispatch: (action: Action) => void; getState: () => StoreState };

interface Fiber {
  child: Fiber | null;
  memoizedProps: { store?: Store } | null;
}

/** The store of the app on the page, once that has started. */
export const storeOf = (page: Page) =>
  page.waitForFunction(() => {
    // React keeps its tree on the element it renders into; the store is a property of its provider.
    const root = document.getElementById('root') as unknown as Record<string, { stateNode: { current: Fiber } }>;
    const container = root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!];
    let fiber: Fiber | null = container?.stateNode.current;
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child;
    return fiber?.memoizedProps?.store as Store;
  });

export const dispatch = async (page: Page, action: Action) =>
  (await storeOf(page)).evaluate((store, sent) => void store.dispatch(sent), action);

/** Opens a screen directly, for a journey that doesn't test the way to it. */
export const openScreen = (page: Page, routeName: RouteName) => dispatch(page, createNavigate(routeName));
