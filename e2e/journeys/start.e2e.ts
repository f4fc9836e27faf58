/*
 * Follows the app through its start, a push message, links to a home, and a start that fails
 * halfway. Homes and the push address come from the test's own server, while messages of the app
 * are dispatched straight into its store. The list's count of homes serves as the sign that the
 * search screen has loaded.
 */
import { expect } from 'vitest';
import type { Action } from '../../src/core/store/actions';
import { journey } from '../journey';
import { dispatch } from '../openScreen';

/**
 * `\d` matches only the digits 0 to 9, so a count in Persian digits would not be found.
 */
const foundHomes = /^نمایش \d+ از \d+ آگهی$/;

journey('the app starts on the search tab, shows push notifications, and follows links', async ({ page, server }) => {
  const search = page.getByRole('tab', { name: 'جستجو', exact: true });
  await search.waitFor();
  await expect.poll(() => search.getAttribute('aria-selected')).toBe('true');

  const body = 'خانه ای تازه در محله شما';
  const send = () => fetch(`${server.address}/push`, { method: 'POST', body: JSON.stringify({ body }) });
  // Sends the message again until the server counts one receiver, as the app may not be listening
  // yet.
  await expect.poll(async () => (await send()).json()).toEqual({ receivers: 1 });
  await page.getByText(body).waitFor();
  await page.getByRole('button', { name: 'متوجه شدم' }).click();

  // Takes whichever live home comes first, so no number of a home is fixed here.
  const { id, estate } = [...server.state.advertisements.values()].find(({ status }) => status === 'LIVE')!;
  await page.goto(`${server.address}/fa/listing/${id}`);
  await page.getByText(estate.address!).waitFor();
});

journey('a home from a link stays closed when the phone reloads the page', async ({ page, server }) => {
  const { id, estate } = [...server.state.advertisements.values()].find(({ status }) => status === 'LIVE')!;
  await page.goto(`${server.address}/fa/listing/${id}`);
  await page.getByText(estate.address!).waitFor();
  await page.goBack();
  await page.getByText(estate.address!).waitFor({ state: 'hidden' });
  await page.reload();
  await page.getByText(foundHomes).waitFor();
  expect(new URL(page.url()).pathname).toBe('/');
});

journey(
  'a message is shown without a connection, and after a start that could not load everything',
  async ({ page }) => {
    const show = (text: string) => dispatch(page, { type: 'SHOW_GLOBAL_MODAL', data: { text } } as Action);
    await page.getByText(foundHomes).waitFor();
    await page.context().setOffline(true);
    await show('بدون اینترنت');
    await page.getByText('بدون اینترنت').waitFor();
    await page.context().setOffline(false);

    const sharedScript = '**/__common-*.js';
    // With these scripts blocked, the reload ends on the retry button instead of the list.
    await page.route(sharedScript, (route) => route.abort());
    await page.reload();
    await page.getByRole('button', { name: 'تلاش مجدد' }).waitFor();
    // Lifted before the retry is pressed, which would otherwise fail again.
    await page.unroute(sharedScript);
    await show('پس از قطعی');
    await page.getByText('پس از قطعی').waitFor();
    await page.getByRole('button', { name: 'متوجه شدم' }).click();
    await page.getByRole('button', { name: 'تلاش مجدد' }).click();
    await page.getByText(foundHomes).waitFor();
  },
);
