/*
 * Publishes a home from the first question to the uploaded pictures, counting the presses on the
 * way, and then edits it three times. The server's state is the judge: a copy taken before the
 * edits is compared with the home afterwards, so an edit that changes anything else is noticed
 * too. The steps build on each other, as the edits need the home to be live.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { journey } from '../journey';
import { drag, openTab, press, signIn } from '../steps';

/**
 * Five distinct files, so that the change of the main picture shows in their order.
 */
const pictures = ['tehran', 'shiraz', 'tabriz', 'rasht', 'esfahan'].map((city) => `assets/png/city-${city}.png`);

/** Counts the touches of the page from now on. */
async function countPresses(page: Page) {
  let presses = 0;
  // Makes the counter callable from within the page, while the count itself stays in the test.
  await page.exposeFunction('pressed', () => presses++);
  // Listens in the capture phase, so a handler further down that stops the event cannot hide a
  // press. The listener belongs to the current document and would be lost if the page were loaded
  // anew.
  await page.evaluate("addEventListener('pointerdown', () => pressed(), true)");
  return () => presses;
}

journey(
  'an owner publishes a home with pictures, and changes price, address and main picture',
  async ({ page, server }) => {
    const goOn = () => press(page, 'ثبت و ادامه');
    const choose = (role: 'radio' | 'checkbox', name: string) => page.getByRole(role, { name, exact: true }).click();
    const type = async (name: RegExp, text: string) => {
      // The click is there for the count: `fill` alone focuses the field without any press.
      await page.getByRole('textbox', { name }).click();
      await page.getByRole('textbox', { name }).fill(text);
    };
    // A Map keeps the order of insertion, so the last value is the home just published, as long as
    // no other is added during the journey.
    const stored = () => [...server.state.advertisements.values()].at(-1)!;

    await signIn(page, 2);
    const presses = await countPresses(page);
    await openTab(page, 'آگهی');
    await press(page, 'ثبت آگهی رایگان');
    await choose('radio', 'فروش');
    await goOn();
    await choose('radio', 'آپارتمان');
    await goOn();
    await choose('checkbox', 'مسکونی');
    await goOn();
    await press(page, 'تهران');
    await press(page, 'آرژانتین (تهران)');
    await page.locator('canvas:visible').waitFor();
    await drag(page, [
      [120, 500],
      [180, 440],
    ]);
    await type(/^جزئیات آدرس/, 'کوچه یاس');
    await goOn();
    await type(/^متراژ/, '۸۵');
    await type(/^قیمت فروش کل/, '9000000000');
    await goOn();

    // The wait starts well ahead of the press that opens the chooser, and its time limit runs from
    // here.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('heading', { name: 'آپلود تصاویر ملک' }).waitFor();
    // This must not lead back to the details, from which the home would be published again.
    await page.goBack();
    await press(page, 'افزودن عکس');
    await press(page, 'انتخاب عکس از گالری');
    await (await chooser).setFiles(pictures);
    await page.getByText('25/5').waitFor();
    await goOn();
    await page.getByText('آگهی شما با موفقیت در سیستم ثبت گردید').waitFor();
    // The gallery takes one press a picture, and one to confirm.
    const inGallery = pictures.length + 1;
    // The 5 pictures and the confirmation count as 6, which leaves at most 19 presses within the
    // page.
    expect(presses() + inGallery).toBeLessThanOrEqual(25);

    // The home is published with a delay, so its status is polled before the owner opens it.
    await expect.poll(() => stored().status).toBe('LIVE');
    await press(page, 'آگهی های من');
    await page.getByText(`کد آگهی ${stored().id}`).click();
    const edit = async (what: string) => {
      await press(page, 'ویرایش');
      await press(page, what);
    };
    await page.getByRole('button', { name: 'ویرایش', exact: true }).waitFor();
    // The server may change this very object during the edits, so only a deep copy can serve as
    // the earlier state.
    const before = structuredClone(stored());
    expect(before).toMatchObject({ sale: { total_price: 9_000_000_000 }, estate: { area: 85, address: 'کوچه یاس' } });
    expect(before.estate.files).toHaveLength(5);

    await edit('ویرایش مشخصات آگهی');
    await type(/^قیمت فروش کل/, '8500000000');
    await goOn();
    await edit('ویرایش آدرس ملک');
    await type(/^جزئیات آدرس/, 'کوچه نسترن');
    await goOn();
    await edit('ویرایش تصاویر');
    await press(page, 'تغییر تصویر اصلی');
    await page.getByRole('group', { name: 'تصویر 3' }).getByRole('button', { name: 'انتخاب' }).click();
    await goOn();
    await page.getByRole('button', { name: 'ویرایش', exact: true }).waitFor();

    // Choosing picture 3 swaps it with the first: 1, 2, 3, 4, 5 becomes 3, 2, 1, 4, 5.
    const [first, second, main, ...rest] = before.estate.files;
    // Starts from the copy and overrides just the edited fields, so any other difference fails.
    // The sale and the estate are spread separately to hold their remaining fields to the old
    // values.
    expect(stored()).toEqual({
      ...before,
      // The owner's own visit has been counted meanwhile.
      visited_count: expect.any(Number),
      visits: expect.anything(),
      seen_by: expect.anything(),
      sale: { ...before.sale, total_price: 8_500_000_000 },
      estate: {
        ...before.estate,
        address: 'کوچه نسترن',
        files: [main, second, first, ...rest],
        main_picture: main,
        main_picture_id: main.id,
      },
    });
  },
);
