/*
 * Types into number and date fields key by key, because correcting a formatted text moves the
 * caret across separators that the field itself has set. `strike` does the typing and returns what
 * the field shows. The first journey compares those texts, the second also compares them with the
 * record in the store.
 */
import type { Locator, Page } from 'playwright-core';
import { expect } from 'vitest';
import { createChangeAdvertisementTypeIdAction, createChangeEstateTypeIdAction } from '../../src/wizard/record/changes';
import { journey } from '../journey';
import { dispatch, openScreen, storeOf } from '../openScreen';
import { signIn } from '../steps';

/**
 * RENT and VILLA may both be 2: one is a type of advertisement, the other a type of estate.
 */
const [SALE, RENT, VILLA] = [1, 2, 2];

const field = (page: Page, name: RegExp) => page.getByRole('textbox', { name });

/** Presses keys in a field, one by one: "←" moves the caret, "<" erases backwards. Returns the field's text. */
async function strike(box: Locator, keys: string) {
  const { keyboard } = box.page();
  await box.focus();
  // Starts at the end of what the field holds, so a second call continues the same text.
  await keyboard.press('End');
  for (const key of keys) {
    const name = { '←': 'ArrowLeft', '<': 'Backspace' }[key];
    await (name ? keyboard.press(name) : keyboard.type(key));
  }
  return box.inputValue();
}

journey('numbers and dates can be corrected in the middle', async ({ page }) => {
  await openScreen(page, 'LoginFirstStep');
  // Seven steps left put the caret after 0935. Erasing 35 and typing ۱۲ there gives 0912, in Latin
  // digits.
  expect(await strike(field(page, /^شماره موبایل/), '09351234567←←←←←←←<<۱۲')).toBe('09121234567');
  await page.reload();

  await signIn(page, 3);
  await openScreen(page, 'RechargeBalance');
  // The fourth step left crosses the comma of 250,000. Erasing 50 leaves 2,000, and ۷ and ۵ make
  // it 275,000; the x is dropped.
  expect(await strike(field(page, /^مبلغ/), '250000←←←←<<۷x۵')).toBe('275,000');

  await openScreen(page, 'CreateAgentForm');
  expect(await strike(field(page, /^شماره تلفن/), '09351234567←←←←←←←<<۱۲')).toBe('09121234567');
  expect(await strike(field(page, /^تاریخ/), '13960211←←←<<05')).toBe('1396/05/11');
  expect(await strike(field(page, /^تاریخ/), '<')).toBe('1396/05/1');
  expect(await strike(field(page, /^تاریخ/), '<')).toBe('1396/05/');
  // The date has lost its day by now, so the form must refuse it.
  await page.getByRole('button', { name: 'ثبت نهایی' }).click();
  await page.getByText('تاریخ شروع فعالیت وارد شده مجاز نیست.').waitFor();
});

journey('the prices and measures of a home are stored as they are shown', async ({ page }) => {
  const record = async () => (await storeOf(page)).evaluate((store) => store.getState().advertisement.store);
  await dispatch(page, createChangeAdvertisementTypeIdAction(SALE));
  await dispatch(page, createChangeEstateTypeIdAction(VILLA));
  await openScreen(page, 'AddAdvertisementSixthStep');
  const [area, total] = [field(page, /^متراژ/), field(page, /^قیمت فروش کل/)];

  await strike(total, '1000000000');
  // Leaves the area empty again. Neither this nor the new area of 85 may change the total.
  await strike(area, '8<');
  await area.blur();
  await strike(area, '85');
  expect(await total.inputValue()).toBe('1,000,000,000');

  await dispatch(page, createChangeAdvertisementTypeIdAction(RENT));
  expect(await strike(field(page, /^مبلغ رهن/), '500.000.000')).toBe('500,000,000');
  expect(await strike(field(page, /^مبلغ اجاره/), '12،000،000')).toBe('12,000,000');
  expect(await strike(field(page, /^مساحت زمین/), '۳۵۰٫۵')).toBe('350.5');
  // The sale price must outlast the change to rent. `area` is stored as a number, `land_area` as a
  // text.
  expect(await record()).toMatchObject({
    sale: { total_price: 1_000_000_000 },
    rent: { mortgage_fee: 500_000_000, rent_fee: 12_000_000 },
    estate: { area: 85, land_area: '350.5' },
  });
});
