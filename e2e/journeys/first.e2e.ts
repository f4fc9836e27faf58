/*
 * Takes a visitor through the first-generation search at its own address. The number of homes in
 * the status text shows that the filter works, and a changed first card shows that sorting does.
 * The journey then visits the list, a home, the map and the choice of regions, and ends at the
 * agents.
 */
import { expect } from 'vitest';
import { journey } from '../journey';
import { openTab, press } from '../steps';

journey(
  'a visitor of the first-generation search filters, sorts, opens a home and finds the agents',
  async ({ page, server }) => {
    const status = page.getByText(/^نمایش \d+ از \d+ آگهی$/);
    // Takes the number right before the last word: "نمایش 20 از 300 آگهی" gives 300, not 20.
    const total = async () => Number((await status.textContent())?.match(/(\d+) آگهی/)?.[1]);
    await page.goto(`${server.address}/first`);
    // The total is read only once the region is shown, as it is the number the filtered total is
    // compared with.
    await page.getByRole('button', { name: 'انتخاب محدوده، تجریش' }).waitFor();
    const all = await total();

    await press(page, 'فیلترها');
    await page.getByRole('radio', { name: 'رهن و اجاره' }).click();
    // The second tap meets the bar of the tabs.
    await page.getByRole('button', { name: 'مشاهده نتایج' }).dblclick();
    await expect.poll(total).toBeLessThan(all);

    await openTab(page, 'فهرست');
    // The locator is resolved anew at each use, so after sorting it reads and opens whichever card
    // is then first.
    const code = page.getByText(/^کد آگهی/).first();
    const suggested = await code.textContent();
    await press(page, 'مرتب سازی');
    await page.getByRole('radio', { name: 'قیمت از کم به زیاد' }).click();
    await expect.poll(() => code.textContent()).not.toBe(suggested);
    await code.click();
    await page.getByRole('button', { name: 'تماس' }).first().waitFor();
    await page.goBack();

    await openTab(page, 'نقشه');
    await press(page, /^انتخاب محدوده/);
    await press(page, 'بازگشت');
    await status.waitFor();

    await page.getByRole('group', { name: 'مشاورین این محدوده' }).getByRole('button').nth(2).click();
    await page.getByText('مشاورین و آژانس های املاک این محدوده').waitFor();
  },
);
