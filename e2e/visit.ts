import { expect } from 'vitest';
import { createNavigationResetToHome, NAVIGATE, type NavigateAction } from '../src/core/navigation/actions';
import { tabNames } from '../src/core/navigation/routes';
import type { Action } from '../src/core/store/actions';
import type { StoreState } from '../src/core/store/store';
import { type Place, routes, type Text } from './routes';

/** A running app, in Chromium or on the simulated phone. Each step waits for what it needs. */
export interface App {
  dispatch(action: Action): Promise<unknown>;
  state(): Promise<Pick<StoreState, 'nav' | 'globalModal'>>;
  follow(path: string): Promise<unknown>;
  /** Presses the first control with this name, of any of the `pressableRoles`. */
  press(name: Text): Promise<unknown>;
  type(field: Text, text: string): Promise<unknown>;
  see(text: Text): Promise<unknown>;
  /** Whether a button with this name is in sight now. */
  hasButton(name: Text): Promise<boolean>;
  /** Holds the phone upright and turns its camera to a heading, in degrees clockwise from north. */
  face(heading: number): Promise<unknown>;
  /** Waits until the condition holds. */
  until(what: string, condition: () => Promise<boolean>): Promise<unknown>;
}

export const pressableRoles = ['button', 'tab', 'radio', 'checkbox'] as const;

export const accountOf = (place: Place): number | undefined => {
  const { account, from } = routes[place];
  return account ?? (from && accountOf(from));
};

const places = Object.keys(routes) as Place[];

/** The routes of the table, grouped by account, so that all routes of one account are opened in the same app. */
export const visitors = [...new Set(places.map(accountOf))].map((account) => ({
  account,
  who: account ? `account ${account}` : 'a guest',
  places: places.filter((place) => accountOf(place) === account),
}));

async function isOnTop(app: App, place: Place) {
  const { routeName, index = 0 } = (await app.state()).nav.routes.at(-1)!;
  return routeName === place || (routeName === 'Home' && tabNames[index] === place);
}

/** Turns the phone until the card is visible. This also calibrates the compass. */
function turnTo(app: App, card: Text) {
  let heading = 0;
  return app.until(`the card ${card}`, async () => {
    heading += 10;
    await app.face(heading);
    return app.hasButton(card);
  });
}

/** Opens a route as its row in the table says, and waits until it shows its text. */
export async function visit(app: App, place: Place): Promise<void> {
  const { from, link, steps, params, isCameraView, shows } = routes[place];
  if (from) await visit(app, from);
  else await app.dispatch(createNavigationResetToHome());

  if (link) await app.follow(link);
  for (const step of steps ?? []) await (Array.isArray(step) ? app.type(...step) : app.press(step));
  if (!link && !steps) {
    const navigate: NavigateAction = { type: NAVIGATE, routeName: place, params };
    await app.dispatch(navigate);
  }

  await app.until(`the route ${place}`, () => isOnTop(app, place));
  await (isCameraView ? turnTo(app, shows) : app.see(shows));
  const { isVisible, text } = (await app.state()).globalModal;
  expect(isVisible && text, 'the global message').toBe(false);
}
