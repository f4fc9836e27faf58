/*
 * Plays buyers and agents who work with property requests in the simulated app. Each test signs in
 * on a phone of its own and moves through the screens by their Persian labels. It then checks what
 * is in sight, what the phone was asked to open, or the requests in the phone's own marketplace,
 * whose state the tests also change directly before the screen that shows it opens.
 */
import { expect, test } from 'vitest';
import { drawArea, openRequestsRegions, pressRegion, seeOnMap } from './mapSteps';
import { startPhone } from './phone';
import { SHORT_SCREEN } from './runtime/device';
import { isText, writtenText } from './runtime/views';

test('a buyer saves a request for a region on the map, then draws an area in its place', async () => {
  const phone = await startPhone();
  const next = () => phone.press('ثبت و ادامه');
  // Looks the request up anew at each call, so the second check reads it as it is after the edit.
  const saved = () => [...phone.server.state.requests.values()].find(({ account_id }) => account_id === 3);
  await phone.signIn(3);
  await openRequestsRegions(phone);
  const region = await pressRegion(phone);
  await next();
  await phone.press('نوساز', 'switch');
  await next();
  await phone.press('ثبت نهایی درخواست');
  await phone.see('آگهی برای شما پیدا شد');
  expect(saved()).toMatchObject({ regions: [{ id: region }], building_age_max: 0 });

  await phone.press('گزینه های درخواست');
  await phone.press('تغییر محله ها');
  await drawArea(phone);
  await next();
  await phone.see('آگهی برای شما پیدا شد');
  // toMatchObject compares the lengths of arrays, so the empty list proves that the region is
  // gone. The age limit of 0 must survive the change of area.
  expect(saved()).toMatchObject({ regions: [], drawn_polygon: { type: 'polygon' }, building_age_max: 0 });

  await phone.press('گزینه های درخواست');
  await phone.press('مشاهده درخواست');
  await seeOnMap(phone, 'fill');
});

test('an agent marks a request and calls its buyer', async () => {
  const phone = await startPhone();
  await phone.signIn(5);
  await phone.press(/^درخواست/, 'tab');
  await phone.press('می پسندم', 'checkbox');
  await phone.waitFor('the mark', () =>
    [...phone.server.state.requests.values()].some(({ id, opened_by }) => id >= 100 && opened_by.get(1) === 'liked'),
  );
  await phone.press(/مشاهده درخواست/);
  await phone.press('تماس');
  // pop gives undefined while nothing has been opened, which keeps waitFor polling. The number
  // must have eleven digits: 09 and nine more.
  expect(await phone.waitFor('the dialler', () => phone.device.opened.pop())).toMatch(/^tel:09\d{9}$/);
});

test('a buyer goes from a request to its homes and its agents', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  // The presses below take the first control that fits their pattern, so these requests must be
  // gone before the tab opens.
  for (const id of [2, 3, 4, 5]) phone.server.state.requests.delete(id);
  await phone.press(/^درخواست/, 'tab');
  await phone.press(/مشاهده نتایج/);
  await phone.press(/با صرف نظر از استخر/);
  await phone.see('1/12');
  await phone.back();
  await phone.press(/مشاهده مشاورین/);
  await phone.see(/^\d+ آگهی$/);
});

test.each([
  ["a buyer's", 2],
  ["an agent's", 5],
])('%s card shows all wishes of a tenant on a short phone with the largest font', async (_, account) => {
  const phone = await startPhone({ screen: SHORT_SCREEN, fontScale: 2 });
  const budget = { rent_fee_min: 20e6, rent_fee_max: 90e6, mortgage_fee_min: 1.2e9, mortgage_fee_max: 4e9 };
  for (const request of phone.server.state.requests.values()) Object.assign(request, budget, { type: 'RENT' });
  await phone.signIn(account);
  await phone.press(/^درخواست/, 'tab');
  await phone.see(/^بودجه رهن/);
  expect(phone.views.filter((view) => isText(view) && phone.isCutOff(view)).map(writtenText)).toEqual([]);
});
