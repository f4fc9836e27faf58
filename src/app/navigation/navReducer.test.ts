/*
 * Runs real actions through the navigation reducer, without a store or any screens, and looks at
 * the resulting stack. Where an action must change nothing, the tests compare with `toBe`, since
 * the reducer promises the same object and not just an equal one.
 */
import { describe, expect, it } from 'vitest';
import {
  createNavigate,
  createNavigateToTab,
  createNavigationGoBack,
  createNavigationReset,
  createNavigationResetToHome,
} from '../../core/navigation/actions';
import { type NavState, tabNames } from '../../core/navigation/routes';
import type { Action } from '../../core/store/actions';
import { navReducer } from './navReducer';

/**
 * Starts from an undefined state and an action that the reducer doesn't know, which gives the
 * default stack with only `Home`.
 */
const stateAfter = (...actions: Action[]) =>
  actions.reduce<NavState>(navReducer, navReducer(undefined, { type: 'start' }));
const names = (state: NavState) => state.routes.map((route) => route.routeName);

describe('the root stack', () => {
  it('opens a screen again above itself, but not when it is on top', () => {
    const state = stateAfter(
      createNavigate('AdvertisementProfile'),
      createNavigate('AgentProfile'),
      createNavigate('AdvertisementProfile'),
      createNavigate('AdvertisementProfile'),
    );
    // The third action opens a second copy, because `AgentProfile` is on top by then. The fourth
    // finds that copy on top and is ignored.
    expect(names(state)).toEqual(['Home', 'AdvertisementProfile', 'AgentProfile', 'AdvertisementProfile']);
    expect(state.index).toBe(3);
  });

  it('closes the screen with a key, and changes nothing when there is no such screen or none below it', () => {
    const state = stateAfter(createNavigate('QuickLogin'), createNavigate('LoginFirstStep'));
    // The key is that of `QuickLogin`, at place 1. `LoginFirstStep` lies above it and goes too.
    expect(names(navReducer(state, createNavigationGoBack(state.routes[1].key)))).toEqual(['Home']);
    expect(navReducer(state, createNavigationGoBack('gone'))).toBe(state);
    const home = stateAfter();
    expect(navReducer(home, createNavigationGoBack())).toBe(home);
  });

  it('closes the screens above Home to show a tab, and keeps Home mounted', () => {
    const state = stateAfter(createNavigate('Messages'));
    const shown = navReducer(state, createNavigateToTab('RequestComponent'));
    expect(names(shown)).toEqual(['Home']);
    // The same key is what lets React keep the mounted `Home`; a new one would mount it again.
    expect(shown.routes[0].key).toBe(state.routes[0].key);
    expect(tabNames[shown.routes[0].index!]).toBe('RequestComponent');
  });

  it('only opens the first tab when a stack with nothing but Home is reset to Home', () => {
    const state = stateAfter(createNavigateToTab('ViewAdvertisements'));
    const reset = navReducer(state, createNavigationResetToHome());
    expect(reset.routes[0].key).toBe(state.routes[0].key);
    // The first reset has moved `Home` to its profile tab, so a second one has nothing left to
    // change.
    expect(navReducer(reset, createNavigationResetToHome())).toBe(reset);
    // With `Messages` above, `Home` is not alone, so the reset builds a new one. It starts at the
    // profile tab, which has place 2 in `tabNames`.
    expect(navReducer(stateAfter(createNavigate('Messages')), createNavigationResetToHome()).routes[0].index).toBe(2);
  });

  it('builds a stack from a list', () => {
    const state = stateAfter(createNavigationReset(['Home', 'MyAdvertisements'], 1));
    expect(names(state)).toEqual(['Home', 'MyAdvertisements']);
    expect(state.index).toBe(1);
  });
});
