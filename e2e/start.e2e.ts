/*
 * Checks that the app opens with four tabs, of which the search tab is selected.
 */
import { expect } from 'vitest';
import { journey } from './journey';

journey('the app starts on the search tab', async ({ page }) => {
  const search = page.getByRole('tab', { name: 'جستجو' });
  await search.waitFor();
  await expect.poll(() => search.getAttribute('aria-selected')).toBe('true');
  expect(await page.getByRole('tab').count()).toBe(4);
});
