/*
 * Tests how the app deals with answers that come late, in part or not at all, and with pictures
 * that vanish from the cache. `cutAnswer` picks a call by a pattern and says after how many
 * letters its answer stops and whether the connection then stalls or breaks; null lets answers
 * through again. Several tests fail a request first, repair the cause, and check that a second
 * attempt ends well.
 */
import { expect, test } from 'vitest';
import { createNavigate } from '../../src/core/navigation/actions';
import { InterfaceDictionary } from '../../src/reference/dictionary';
import * as changes from '../../src/wizard/record/changes';
import { type Phone, startPhone } from './phone';
import { nameOf } from './runtime/queries';

const CONNECTION_ERROR = InterfaceDictionary.connection_error.fa;

test('a second letter in a search aborts the answer to the first while it is read, without a message', async () => {
  const phone = await startPhone();
  phone.store.dispatch(createNavigate('SearchCityAndRegionFirstStep', { redirect_to: 'AddAdvertisementFifthStep' }));
  await phone.press('تهران');
  await phone.see('آرژانتین (تهران)');
  // Stops after 40 letters, so the answer has begun and the app is still reading it when the
  // second letter is typed.
  phone.device.cutAnswer = { call: /region$/, after: 40, connection: 'stalls' };
  await phone.type(/./, 'و');
  // The first search must be on its way before `cutAnswer` is cleared, or it would get a whole
  // answer and there would be nothing to abort.
  await phone.waitFor('the search', () => phone.device.sent.at(-1)!.url.searchParams.get('name') === 'و');
  phone.device.cutAnswer = null;
  await phone.type(/./, 'ون');
  // Gives an error message from the aborted search time to appear before the check that there is
  // none.
  await phone.wait(2000);
  await phone.see('ونک (تهران)');
  expect(phone.shows(CONNECTION_ERROR)).toBe(false);
});

test('a loader is read out while an answer is late', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  phone.device.cutAnswer = { call: /^GET \/api\/advertisement$/, after: 0, connection: 'stalls' };
  phone.store.dispatch(createNavigate('MyAdvertisements'));
  await phone.waitFor('the loader', () => phone.views.some((view) => nameOf(view) === 'در حال بارگذاری'));
  phone.inspect();
});

// With 0 nothing of the answer arrives; with 40 it stops partway through.
test.each([
  ['stalls', 0],
  ['stalls', 40],
  ['breaks', 0],
  ['breaks', 40],
] as const)(
  'a publish whose answer %s after %i letters fails, and a second press finds the home',
  async (connection, after) => {
    const phone = await startPhone();
    await phone.signIn(2);
    // Fills in the earlier steps of the wizard through the store, so that only the sixth step has
    // to be done on the screen.
    phone.store.dispatch(changes.createChangeAdvertisementTypeIdAction(1));
    phone.store.dispatch(changes.createChangeEstateTypeIdAction(1));
    phone.store.dispatch(changes.createChangeApplicationIdsAction([{ id: 1 }]));
    phone.store.dispatch(changes.createChangeEstateLocationAction({ latitude: 35.79, longitude: 51.43 }));
    phone.store.dispatch(createNavigate('AddAdvertisementSixthStep'));
    await phone.type(/^متراژ/, '85');
    await phone.type(/^قیمت فروش کل/, '9000000000');
    const homes = phone.server.state.advertisements.size;

    phone.device.cutAnswer = { call: /^POST \/api\/advertisement$/, after, connection };
    // A stalled connection reports no error by itself, so the test waits 31 seconds for the app to
    // give up.
    await expect(phone.press('ثبت و ادامه').then(() => phone.wait(31_000))).rejects.toThrow(/^POST /);
    await phone.see(/^پاسخی نرسید/);
    phone.device.cutAnswer = null;
    await phone.press('متوجه شدم');
    await phone.press('ثبت و ادامه');
    await phone.see('افزودن عکس');
    // The server had stored the home at the first press, although its answer was lost. Exactly one
    // more home shows that the second press did not create a duplicate.
    expect(phone.server.state.advertisements.size).toBe(homes + 1);
  },
);

/** Deletes the app's cached files, as Android does when it needs the space. */
const clearCache = ({ device: { files } }: Phone) => {
  // A Map allows entries to be deleted while its keys are being walked through.
  for (const file of files.keys()) if (file.includes('/cache/')) files.delete(file);
};

test('a picture is sent at the retry, even if Android has cleared the cache in the meantime', async () => {
  const phone = await startPhone({ pictures: ['assets/png/owl.png'] });
  await phone.signIn(2);
  await phone.press('ثبت مشخصات کاربری');
  await phone.press('تغییر تصویر');
  await phone.press('انتخاب عکس از گالری');
  phone.device.isOnline = false;
  await expect(phone.press('تایید').then(() => phone.wait(1000))).rejects.toThrow(/ connection$/);
  phone.device.isOnline = true;
  // Cleared between the failure and the retry, so the retry can't rely on the cached file.
  clearCache(phone);
  await phone.press('تلاش مجدد');
  await phone.see('ثبت و ادامه');
  expect(phone.server.state.accounts.get(2)!.display_picture_path).toMatch(/^uploads/);
});

test('the upload of a picture that Android has cleared fails, but not as a lost connection', async () => {
  const phone = await startPhone({ pictures: ['assets/png/owl.png'] });
  await phone.signIn(5);
  await phone.press('ویرایش');
  await phone.press('ویرایش مشخصات شغلی');
  await phone.press('آپلود تصویر کارت ملی');
  await phone.press('انتخاب عکس از گالری');
  await phone.press('تایید');
  await phone.waitFor('the picture', () => !phone.shows('تایید'));
  await phone.wait(500);
  // In this form the picture is sent only with the final press, so the file disappears after it
  // was chosen and before it is read.
  clearCache(phone);
  // The error must end in `missingFile`: a message about the connection would invite the user to
  // retry in vain.
  await expect(phone.press('ثبت نهایی').then(() => phone.wait(1000))).rejects.toThrow(/missingFile$/);
  await phone.see(/^تصویر انتخاب شده پیدا نشد/);
});
