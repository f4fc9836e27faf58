import type { Page } from 'playwright-core';
import type { RouteName } from '../src/core/navigation/routes';

/** Puts a screen on top of the stack, where the way to it is no part of the journey. */
export const openScreen = (page: Page, routeName: RouteName) =>
  page.evaluate((name) => {
    // React keeps its tree on the element it draws into; the store is a property of its provider.
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    let fiber: Fiber | null = root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!];
    while (fiber && !fiber.memoizedProps?.store) fiber = fiber.child;
    fiber!.memoizedProps!.store!.dispatch({ type: 'Navigation/NAVIGATE', routeName: name });
  }, routeName);

interface Fiber {
  child: Fiber | null;
  memoizedProps: { store?: { dispatch: (action: object) => void } } | null;
}
