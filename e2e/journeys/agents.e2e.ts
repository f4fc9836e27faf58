/*
 * Drives two browser journeys around agents. The first records the requests that go to the agent
 * filter endpoint and judges scrolling, filtering and sorting by the latest of them, then narrows
 * the agencies by name and goes back to the start. The second signs in and taps one fixed point of
 * the screen to get through the steps of a review.
 */
import { expect } from 'vitest';
import { journey } from '../journey';
import { press, signIn } from '../steps';

journey('a visitor looks through the agents and agencies of the area', async ({ page }) => {
  const searches: string[] = [];
  page.on('request', (request) => {
    const { pathname, search } = new URL(request.url());
    // Query and body become one string, so a single pattern can check the page, the order and the
    // premium flag together.
    if (pathname === '/api/user/agent/filter') searches.push(`${search} ${request.postData()}`);
  });
  const scrollUntil = async (search: RegExp) => {
    // The wheel turns whatever lies under the mouse, so the pointer must rest on the list first.
    await page
      .getByText(/نظر\)$/)
      .first()
      .hover();
    // Each poll scrolls another 2000 pixels before it looks at the latest request, so loading may
    // take several rounds.
    const scroll = async () => {
      await page.mouse.wheel(0, 2000);
      return searches.at(-1);
    };
    await expect.poll(scroll).toMatch(search);
  };

  await page.getByRole('tab', { name: 'جستجو' }).click();
  await page.getByLabel('مشاورین این محدوده').getByRole('button').first().press('Enter');
  await scrollUntil(/page=2&order=our_suggestion/);

  // Filters that are closed without their button apply when the next page is due: the list then starts at page 1.
  await press(page, 'فیلترها');
  await page.getByRole('checkbox', { name: 'مشاورین ویژه' }).click();
  await press(page, 'بازگشت');
  await scrollUntil(/page=1&.*"is_premium":true/);

  await press(page, 'فیلترها');
  await press(page, 'پاک کردن');
  await press(page, 'مرتب سازی');
  await page.getByRole('radio', { name: 'بیشترین تعداد نظرات' }).click();
  // No scrolling here: the choice of an order must itself ask for page 1, and the flag shows that
  // the filter was cleared.
  await expect.poll(() => searches.at(-1)).toMatch(/page=1&order=number_of_reviews .*"is_premium":false/);

  await page.getByRole('tab', { name: 'آژانس ها' }).click();
  const agencies = page.getByRole('button', { name: /میانگین امتیاز/ });
  // The first line of the button's text is the agency's name, which serves as the search term.
  const [name] = (await agencies.first().innerText()).split('\n');
  const inArea = await agencies.count();
  await page.getByRole('searchbox').fill(name);
  await expect.poll(() => agencies.count()).toBeLessThan(inArea);
  await agencies.filter({ hasText: name }).first().click();
  await agencies.first().waitFor({ state: 'hidden' });
  await page.goBack();
  await agencies.first().waitFor();

  await press(page, 'بستن');
  await page.getByLabel('مشاورین این محدوده').waitFor();
});

journey('taps on one place of the screen lead through the steps of a review', async ({ page, server }) => {
  await signIn(page, 2);
  await page.goto(`${server.address}/fa/agent/2`);
  await press(page, 'گزینه های نظر');
  await press(page, 'ویرایش نظر');
  const button = page.getByRole('button', { name: 'ثبت و ادامه' });
  // Waits until the dialog stands still, as everybody does who taps on it.
  await button.click({ trial: true });
  const next = (await button.boundingBox())!;
  // The point is worked out once, so the later taps land there whatever the next step shows at
  // that place.
  const { x, y } = { x: next.x + next.width / 2, y: next.y + next.height / 2 };
  await page.mouse.dblclick(x, y);
  await page.getByText('2/3').waitFor();
  await page.mouse.click(x, y);
  await page.getByText('3/3').waitFor();
});
