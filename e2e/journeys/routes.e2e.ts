/*
 * Opens the screens of the route table in Chromium, in one journey for each group of `visitors`. A
 * journey signs in if its group has an account, holds the phone upright and then visits its places
 * one after another in the same page. `appOn` wraps that page as the `App` that `visit` drives.
 */
import type { Page } from 'playwright-core';
import { expect, vi } from 'vitest';
import { cameraPhone, holdUpright } from '../heldPhone';
import { journey } from '../journey';
import { dispatch, storeOf } from '../openScreen';
import { signIn } from '../steps';
import { type App, pressableRoles, visit, visitors } from '../visit';

// One journey opens some twenty screens.
vi.setConfig({ testTimeout: 600_000 });

const appOn = (page: Page, face: App['face']): App => ({
  dispatch: (action) => dispatch(page, action),
  // The test receives a copy of these two parts; the store itself stays in the page.
  state: async () =>
    (await storeOf(page)).evaluate((store) => {
      const { nav, globalModal } = store.getState();
      return { nav, globalModal };
    }),
  // Resolves a path such as `/fa/agent/2` against the address of the open page.
  follow: (path) => page.goto(new URL(path, page.url()).href),
  press: (name) =>
    pressableRoles
      .map((role) => page.getByRole(role, { name, exact: true, disabled: false }))
      .reduce((one, other) => one.or(other))
      .first()
      // Also presses what is outside the visible area, like the simulated phone: a carousel isn't swiped here.
      .dispatchEvent('click'),
  type: (name, text) => page.getByRole('textbox', { name, exact: true }).fill(text),
  see: (text) => page.getByText(text, { exact: true }).filter({ visible: true }).first().waitFor(),
  hasButton: (name) => page.getByRole('button', { name, exact: true }).first().isVisible(),
  face,
  until: (message, condition) => expect.poll(condition, { message }).toBe(true),
});

for (const { account, who, places } of visitors) {
  journey(
    `every screen of ${who} opens`,
    async ({ page }) => {
      // Collects from before the sign-in on, so an error there is reported at the first place.
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(String(error)));
      page.on('console', (line) => line.type() === 'error' && errors.push(line.text()));
      if (account) await signIn(page, account);
      const { face } = await holdUpright(page);
      for (const place of places) {
        // Names the place in the message and keeps the failed step as the cause.
        await visit(appOn(page, face), place).catch((cause) => {
          throw new Error(`${place} did not open.`, { cause });
        });
        expect(errors, `the errors on ${place}`).toEqual([]);
      }
    },
    cameraPhone,
  );
}
