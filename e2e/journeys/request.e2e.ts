/*
 * Three journeys around requests for a home. In the first a buyer saves a request and judges two
 * of the homes found, an agent marks that request on a second phone, and the buyer then sees the
 * agent. The others scroll a long list of agents to its end, and turn the map of regions and set
 * it back north. `openRegions` answers the opening questions for the first and the last journey.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { journey } from '../journey';
import { phone } from '../phone';
import { openTab, press, signIn } from '../steps';

async function openRegions(page: Page) {
  await openTab(page, 'درخواست');
  await press(page, 'ثبت درخواست ملک');
  // One question per round, each with its own confirmation; after the third the choice of regions
  // is open.
  for (const name of ['خرید', 'مسکونی', 'آپارتمان']) {
    await page.getByRole('radio', { name, exact: true }).click();
    await press(page, /^ثبت و ادامه/);
  }
}

journey(
  'a buyer saves a request and judges its homes; an agent marks it; the buyer sees that agent',
  async ({ page, server }) => {
    // Taken from an agent's own regions, so that the request falls where an agent works.
    const region = server.state.agents.get(2)!.regions[0].name;
    const next = () => press(page, /^ثبت و ادامه/);

    await signIn(page, 3);
    await openRegions(page);
    await openTab(page, 'جستجو در لیست');
    await page.getByRole('searchbox').fill(region);
    await page.getByRole('checkbox', { name: region }).first().click();
    await next();
    await page.getByText('متراژ مطلوب').waitFor();
    await next();
    await press(page, 'ثبت نهایی درخواست');

    await page.getByText('مشاهده نتایج').click();
    await press(page, /کاملا مطابق/);
    // The match must be exact, because the opposite label, "نمی پسندم", contains this one.
    await page.getByRole('checkbox', { name: 'می پسندم', exact: true }).click();
    await page.getByRole('checkbox', { name: 'می پسندم', exact: true, checked: true }).waitFor();
    await page.getByRole('group', { name: 'آگهی های یافت شده' }).press('ArrowLeft');
    // The counter shows that the second home is in front; without this wait the next tap could
    // still judge the first.
    await page.getByText(/^2\/\d+$/).waitFor();
    await page.getByRole('checkbox', { name: 'نمی پسندم' }).click();
    await page.getByRole('checkbox', { name: 'نمی پسندم', checked: true }).waitFor();
    await press(page, 'بازگشت');
    // One home of each kind: the second judgement must not have replaced the first.
    await page.getByRole('button', { name: '1 آگهی پسندیده' }).waitFor();
    await page.getByRole('button', { name: '1 آگهی نپسندیده' }).waitFor();

    // A context of its own has separate cookies and storage, so the agent can sign in while the
    // buyer stays signed in on the other page.
    const agentsPhone = await page.context().browser()!.newContext(phone);
    // A new context starts with the default time limits of Playwright, whatever the first one was
    // given.
    agentsPhone.setDefaultTimeout(60_000);
    const agent = await agentsPhone.newPage();
    await agent.goto(server.address);
    await signIn(agent, 6);
    await openTab(agent, 'درخواست');
    await agent.getByText('مشاهده درخواست').first().click();
    await agent.getByRole('button', { name: 'تماس با درخواست کننده' }).waitFor();
    expect(await agent.getByText('کاظمی').count()).toBe(1);
    await press(agent, 'بازگشت');
    await agent.getByRole('checkbox', { name: 'می پسندم', exact: true }).click();
    await agent.getByRole('checkbox', { name: 'می پسندم', exact: true, checked: true }).waitFor();
    await agentsPhone.close();

    await press(page, 'مشاهده مشاورین');
    await openTab(page, 'نشان کرده اند');
    await page.getByRole('button', { name: /مریم یزدانی/ }).waitFor();
  },
);

journey('the list of agents who have seen a request scrolls to its end', async ({ page, server }) => {
  // Removed before the user signs in, so that the press below meets the button of a request that
  // is left.
  for (const id of [2, 3, 4, 5]) server.state.requests.delete(id);
  await signIn(page, 2);
  await openTab(page, 'درخواست');
  await press(page, /مشاور این درخواست را دیده اند/);
  const agents = page.getByRole('button', { name: /نظر\)/ });
  await agents.first().hover();
  // Returns the lower edge of the ninth agent. Each poll scrolls further, until that edge lies
  // above the bottom of the screen and the entry is no longer cut off.
  const scrollToLast = async () => {
    await page.mouse.wheel(0, 2000);
    const { y, height } = (await agents.nth(8).boundingBox())!;
    return y + height;
  };
  await expect.poll(scrollToLast).toBeLessThan(page.viewportSize()!.height);
});

journey('the map of regions is turned, and its compass turns it back north', async ({ page }) => {
  await signIn(page, 3);
  await openRegions(page);
  const compass = page.getByRole('button', { name: 'چرخاندن نقشه به سمت شمال' });
  // Reads the angle from the inline style of the compass and drops the sign: "rotate(-25deg)"
  // gives 25, so the direction of the turn does not matter.
  const turn = async () => {
    const style = await compass.locator('> div').getAttribute('style');
    return Math.abs(Number(/rotate\((.+)deg\)/.exec(style!)![1]));
  };
  expect(await turn()).toBe(0);
  await page.mouse.move(100, 300);
  await page.mouse.down({ button: 'right' });
  // The drag with the right button is split into ten moves, so the map gets a series of events as
  // from a hand, not one jump.
  await page.mouse.move(300, 300, { steps: 10 });
  await page.mouse.up({ button: 'right' });
  await expect.poll(turn).toBeGreaterThan(10);
  await compass.click();
  // The turn back may take a moment and end at a tiny fraction, hence the polling and the
  // approximate comparison.
  await expect.poll(turn).toBeCloseTo(0);
});
