/*
 * Follows one agent through two accounts. User 3 registers with a start date, two regions and two
 * card pictures, and the stored agent is checked on the server. After signing out, user 2 finds
 * the new agent by name, recommends them and writes a review, which must then appear on the
 * agent's page.
 */
import { expect } from 'vitest';
import { journey } from '../journey';
import { openTab, press, signIn } from '../steps';

journey('a user becomes an agent, and another one recommends and reviews them', async ({ page, server }) => {
  // Looks the agent up afresh on each call, since the result is undefined until account 3 has one.
  const agent = () => [...server.state.agents.values()].find(({ account_id }) => account_id === 3);

  await signIn(page, 3);
  await press(page, 'ثبت نام مشاورین املاک');
  await press(page, 'ثبت نام مشاور');
  // The date is typed in Persian digits of the Iranian calendar: 1396/06/30 is 2017-09-21, the
  // value expected in the server's state below.
  await page.getByRole('textbox', { name: 'تاریخ شروع فعالیت' }).fill('۱۳۹۶۰۶۳۰');

  await press(page, /انتخاب محدوده های فعالیت/);
  await page.getByText(/^\d+ محله/).waitFor();
  // The outlines take a moment to reach the map.
  const confirm = page.getByRole('button', { name: 'ثبت و ادامه' });
  // A click that comes before the outlines selects nothing, so the wait rejects after five seconds
  // and the poll clicks again.
  const chooseOnMap = async () => {
    await page.mouse.click(195, 420);
    return confirm.waitFor({ timeout: 5000 }).then(() => true);
  };
  await expect.poll(chooseOnMap).toBe(true);
  await page.getByRole('tab', { name: 'جستجو در لیست' }).click();
  await page.getByRole('searchbox').fill('ونک');
  await page.getByRole('checkbox', { name: /^ونک/ }).click();
  await confirm.click();

  for (const box of ['آپلود تصویر کارت ملی', 'آپلود تصویر کارت اتحادیه']) {
    // The wait for the chooser must begin before the press that opens it, or the event could be
    // missed. It is awaited only when the files are set.
    const chooser = page.waitForEvent('filechooser');
    await press(page, box);
    await press(page, 'انتخاب عکس از گالری');
    await (await chooser).setFiles('assets/png/owl.png');
    await press(page, 'تایید');
    await page.getByText(box).waitFor({ state: 'detached' });
  }
  await press(page, 'ثبت نهایی');
  await press(page, 'بله');
  await page.getByRole('button', { name: 'ارتقاء عضویت' }).waitFor();
  // The profile must name both regions, the one tapped on the map and Vanak from the list.
  await page.getByText('تهران: تجریش، ونک').waitFor();
  expect(agent()).toMatchObject({
    start_work_date: '2017-09-21',
    id_card_path: expect.stringMatching(/^uploads\//),
    agent_license_card_path: expect.stringMatching(/^uploads\//),
  });

  await press(page, 'گزینه ها');
  await press(page, 'خروج از حساب کاربری');
  await press(page, 'بله');
  // The sign-out has to be finished before the next user signs in on the same page.
  await page.getByRole('button', { name: 'ثبت نام رایگان' }).waitFor();
  await signIn(page, 2);
  await openTab(page, 'جستجو');
  await page.getByLabel('مشاورین این محدوده').getByRole('button').first().press('Enter');
  await page.getByRole('searchbox').fill('حمید کاظمی');
  // The new agent must start with no reviews and no recommendations, so the press below takes the
  // count from 0 to 1.
  await press(page, /^حمید کاظمی.*\(0 نظر\)/);
  await press(page, /^پیشنهاد می.کنم 0$/);
  await page.getByRole('button', { name: /^پیشنهاد می.کنم 1$/, pressed: true }).waitFor();

  await press(page, 'افزودن نظر جدید');
  await page.getByRole('radio', { name: 'شناخت محله 5 از ۵' }).click();
  await press(page, 'ثبت و ادامه');
  await page.getByRole('radio', { name: 'خرید', exact: true }).click();
  await press(page, 'ثبت و ادامه');
  await page.getByRole('textbox').fill('محله را خوب می شناسند.');
  await press(page, 'ثبت نهایی نظر');
  await press(page, 'متوجه شدم');
  await page.getByRole('button', { name: /به من در خرید کمک کرد.*محله را خوب می شناسند/ }).waitFor();
});
