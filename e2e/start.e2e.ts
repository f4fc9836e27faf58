import { expect } from 'vitest';
import { journey } from './journey';

journey('the app starts', async ({ page }) => {
  await page.getByText(/\S/).first().waitFor();
  expect(await page.locator('html').getAttribute('lang')).toBe('fa');
});
