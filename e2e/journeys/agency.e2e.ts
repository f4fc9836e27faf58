/*
 * Plays two agency journeys against the built app: one agent registers an agency, another asks to
 * join one and is accepted by its manager. The first ends by comparing the server's data with what
 * was entered. The second needs two people signed in at once, so it opens another browser context
 * on the same server.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { journey } from '../journey';
import { drag, fill, press, signIn } from '../steps';

async function pickPicture(page: Page, button: string) {
  await press(page, button);
  // Listening starts before the press that opens the chooser, or the event could be missed. It is
  // awaited only after the press.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'انتخاب عکس از گالری');
  await (await chooser).setFiles('assets/png/city-shiraz.png');
  await press(page, 'تایید');
}

journey('an agent registers an agency with its address and pictures', async ({ page, server }) => {
  await signIn(page, 6);
  await press(page, 'افزودن محل کار ثابت');
  await pickPicture(page, 'افزودن لوگو');
  // This button appears once the logo is set, so the next picture isn't started too early.
  await page.getByText('حذف لوگو').waitFor();
  await pickPicture(page, 'افزودن تصویر زمینه');
  await page.getByText('حذف تصویر زمینه').waitFor();
  await fill(page, 'نام آژانس', 'املاک یاس');

  await press(page, /افزودن آدرس آژانس/);
  await press(page, 'تهران');
  await press(page, 'آرژانتین (تهران)');
  await page.locator('canvas:visible').waitFor();
  await drag(page, [
    [120, 500],
    [140, 480],
  ]);
  await fill(page, 'جزئیات آدرس', 'کوچه یاس، پلاک ۴');
  await press(page, 'ثبت و ادامه');

  await fill(page, 'شماره تماس ثابت', '۰۲۱۸۸۷۷۶۶۵۵');
  await fill(page, 'سال شروع فعالیت', '۱۳۹۶');
  for (const paper of ['آپلود تصویر پروانه کسب', 'آپلود تصویر کارت مباشر']) {
    await pickPicture(page, paper);
    // The upload button's text goes away when its picture is in place.
    await page.getByText(paper).waitFor({ state: 'detached' });
  }
  await press(page, 'ثبت آژانس');

  await press(page, /^املاک یاس/);
  await page.getByText('درباره املاک یاس').waitFor();
  await page.getByRole('button', { name: 'ارتقاء عضویت آژانس' }).waitFor();
  const uploaded = expect.stringMatching(/^uploads/);
  // A Map keeps the order of insertion, so the last agency is the new one. Persian digits must
  // arrive as Latin ones, and the year 1396 as its first day, 2017-03-21. Other properties are
  // ignored, but the lists must have exactly one entry.
  expect([...server.state.agencies.values()].at(-1)).toMatchObject({
    address: 'کوچه یاس، پلاک ۴',
    regions: [{ name: 'آرژانتین' }],
    established_at: '2017-03-21',
    phone_numbers: [{ phone_number: '02188776655' }],
    logo_path: uploaded,
    cover_photo_path: uploaded,
    license_path: uploaded,
    affiliate_card_path: uploaded,
  });
});

journey('an agent asks to join an agency, and its manager accepts', async ({ page, server }) => {
  await signIn(page, 5);
  await page.goto(`${server.address}/fa/agency/4`);
  await press(page, 'درخواست همکاری');
  await press(page, 'بله');
  // The request must have reached the server before the manager looks for it.
  await page.getByRole('button', { name: 'در انتظار تایید' }).waitFor();

  // A separate context has its own storage, so the manager's session doesn't replace the agent's.
  // It lacks what `journey` sets up, so the timeout is set again.
  const context = await page.context().browser()!.newContext({ viewport: page.viewportSize() });
  try {
    const manager = await context.newPage();
    manager.setDefaultTimeout(60_000);
    await manager.goto(server.address);
    await signIn(manager, 10);
    await press(manager, /^پیام/);
    await manager.getByText('آرش نوری درخواست').waitFor();
    await manager.getByRole('button', { name: 'مشاهده' }).first().click();
    await press(manager, 'قبول همکاری');
    await press(manager, 'بله');
    await manager.getByRole('button', { name: 'لغو همکاری' }).waitFor();
  } finally {
    // The browser is shared by the journeys of this run, so the extra context is closed even after
    // a failure.
    await context.close();
  }

  // Loads the agency afresh, to show the agent what the manager has decided.
  await page.goto(`${server.address}/fa/agency/4`);
  await page.getByRole('button', { name: 'لغو همکاری' }).waitFor();
  await press(page, 'مشاهده همه مشاورین');
  await page.getByLabel('مشاورین این آژانس').getByText('آرش نوری').waitFor();
});
