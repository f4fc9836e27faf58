/*
 * Takes the simulated phone through the forms of agents and agencies and through a review, using
 * the labels that a user sees. The tests then compare the state of the phone's own server with
 * what was typed, so they cover the conversion of dates and the upload of pictures as well as the
 * screens.
 */
import { expect, test } from 'vitest';
import { pressRegion } from './mapSteps';
import { type Phone, startPhone } from './phone';
import { writeReview } from './reviewSteps';

const pictures = ['assets/png/owl.png'];
/**
 * Only the folder is compared, so the tests don't depend on the names of the stored files.
 */
const uploaded = expect.stringMatching(/^uploads\//);

async function pick(phone: Phone, ...buttons: string[]) {
  for (const button of buttons) {
    await phone.press(button);
    await phone.press('انتخاب عکس از گالری');
    await phone.press('تایید');
    // The next button may be pressed only when the crop dialog has closed and the chosen picture
    // has replaced this button.
    await phone.waitFor('the picture', () => !phone.shows(button) && !phone.shows('تایید'));
  }
}

test('a user becomes an agent with papers and a region, and edits the profile', async () => {
  const phone = await startPhone({ pictures });
  // A function, because the agent of account 3 is looked up after the form has been sent.
  const agent = () => [...phone.server.state.agents.values()].find(({ account_id }) => account_id === 3);
  await phone.signIn(3);
  await phone.press('ثبت نام مشاورین املاک');
  await phone.press('ثبت نام مشاور');
  // The date is typed in the Persian calendar without separators: 30 Shahrivar 1396 is stored as
  // 2017-09-21.
  await phone.type('تاریخ شروع فعالیت', '۱۳۹۶۰۶۳۰');
  await phone.press(/انتخاب محدوده های فعالیت/);
  const region = await pressRegion(phone);
  await phone.press('ثبت و ادامه');
  await pick(phone, 'آپلود تصویر کارت ملی', 'آپلود تصویر کارت اتحادیه');
  await phone.press('ثبت نهایی');
  await phone.press('بله');

  await phone.press('ویرایش');
  await phone.press('ویرایش مشخصات شغلی');
  await phone.type('درباره من', 'ده سال در تجریش');
  await phone.press('ثبت نهایی');
  await phone.find('ارتقاء عضویت', 'button');
  await phone.see('ده سال در تجریش');
  expect(agent()).toMatchObject({
    start_work_date: '2017-09-21',
    regions: [{ id: region }],
    id_card_path: uploaded,
    agent_license_card_path: uploaded,
  });
});

test('an agent registers an agency with its place and pictures, and removes the logo again', async () => {
  const phone = await startPhone({ pictures });
  // A Map keeps the order of insertion, so the last agency is the one added most recently.
  const agency = () => [...phone.server.state.agencies.values()].at(-1);
  await phone.signIn(6);
  await phone.press('افزودن محل کار ثابت');
  await phone.type('نام آژانس', 'املاک یاس');
  // A year alone is stored as its first day: 1396 becomes 2017-03-21.
  await phone.type('سال شروع فعالیت', '۱۳۹۶');
  await pick(phone, 'افزودن لوگو', 'افزودن تصویر زمینه', 'آپلود تصویر پروانه کسب', 'آپلود تصویر کارت مباشر');
  await phone.press(/افزودن آدرس آژانس/);
  await phone.press('تهران');
  await phone.press('آرژانتین (تهران)');
  await phone.type('جزئیات آدرس', 'کوچه یاس');
  await phone.press('موقعیت فعلی من');
  await phone.press('ثبت و ادامه');
  await phone.press('ثبت آژانس');

  await phone.press(/^املاک یاس/);
  expect(agency()).toMatchObject({
    address: 'کوچه یاس',
    established_at: '2017-03-21',
    logo_path: uploaded,
    cover_photo_path: uploaded,
    license_path: uploaded,
    affiliate_card_path: uploaded,
  });
  await phone.press('ویرایش');
  await phone.press('حذف لوگو');
  await phone.press('ثبت آژانس');
  await phone.see('درباره املاک یاس');
  // The cover photo is checked too, to show that removing the logo leaves the other pictures
  // alone.
  expect(agency()).toMatchObject({ logo_path: null, cover_photo_path: uploaded });
});

test('a user reviews an agent and calls them', async () => {
  const phone = await startPhone();
  await writeReview(phone, 'خوش قول');
  await phone.press('ثبت نهایی نظر');
  await phone.press('متوجه شدم');
  await phone.see('خوش قول');
  await phone.press('تماس');
  // `pop` gives undefined while nothing has been opened, so the wait goes on until the link
  // arrives.
  expect(await phone.waitFor('the dialler', () => phone.device.opened.pop())).toBe('tel:09120000005');
});
