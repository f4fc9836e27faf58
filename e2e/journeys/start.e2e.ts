import { expect } from 'vitest';
import { journey } from '../journey';

journey('the app starts on the search tab, shows push notifications, and follows links', async ({ page, server }) => {
  const search = page.getByRole('tab', { name: 'جستجو', exact: true });
  await search.waitFor();
  await expect.poll(() => search.getAttribute('aria-selected')).toBe('true');

  const body = 'خانه ای تازه در محله شما';
  const send = () => fetch(`${server.address}/push`, { method: 'POST', body: JSON.stringify({ body }) });
  await expect.poll(async () => (await send()).json()).toEqual({ receivers: 1 });
  await page.getByText(body).waitFor();
  await page.getByRole('button', { name: 'متوجه شدم' }).click();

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
  await page.getByText(/^نمایش \d+ از \d+ آگهی$/).waitFor();
  expect(new URL(page.url()).pathname).toBe('/');
});
