/*
 * Follows pictures from the gallery or the camera through the app to the server, for homes,
 * agents' papers and a user's portrait. The gallery is the list of files given to startPhone, and
 * its picks pass through copies in the cache folder of the simulated device. The tests compare
 * three places: the count on the screen, the files stored on the server, and the copies left on
 * the phone. Failures are part of the path, such as an expired sign-in, a broken file or a refused
 * permission.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { signedOut } from '../../src/core/session/actions';
import { CACHE } from './fakes/fileSystem';
import { findCamera, openHomesPlace } from './mapSteps';
import { type Phone, startPhone } from './phone';
import { MARKETPLACE } from './setup';

const copiesOn = ({ device }: Phone) => [...device.files.keys()].filter((uri) => uri.startsWith(CACHE));

test('an owner publishes a home with pictures, and the back button does not publish it again', async () => {
  const phone = await startPhone({ pictures: ['assets/png/city-tehran.png', 'assets/png/city-rasht.png'] });
  const goOn = () => phone.press('ثبت و ادامه');
  await phone.signIn(2);
  await openHomesPlace(phone);

  await phone.type('جزئیات آدرس', 'کوچه یاس');
  // The published location must be this point, not the one where the map opened.
  (await findCamera(phone)).moveByHand({ longitude: 51.42, latitude: 35.74 });
  await goOn();

  await phone.type(/^متراژ/, '۸۵');
  await phone.type(/^قیمت فروش کل/, '9000000000');
  // The floors are a row that snaps to its entries, not buttons, so the choice is made by the
  // event that ends a scroll. The offset with index 4 must be stored as floor 0.
  const floors = phone.views.find(({ props }) => props.snapToOffsets && props.accessibilityLabel === 'طبقه')!;
  // The ground floor is the fifth entry.
  await phone.send(floors, 'MomentumScrollEnd', {
    contentOffset: { x: (floors.props.snapToOffsets as number[])[4], y: 0 },
  });
  await phone.press('ثبت تاریخ تخلیه');
  await phone.press(/^15 /, 'radio');
  await phone.back();
  await goOn();

  await phone.see('آپلود تصاویر ملک');
  // The next press needs the button for adding a picture, so the back button must leave the owner
  // on a page that has it.
  await phone.back();
  await phone.press('افزودن عکس');
  await phone.press('انتخاب عکس از گالری');
  await phone.see('25/2');
  await goOn();
  await phone.see('آگهی شما با موفقیت در سیستم ثبت گردید');
  expect(copiesOn(phone)).toEqual([]);

  // A Map keeps the order of insertion, so the last value is the newest home. Two entries in files
  // demand exactly two pictures, and the area typed in Persian digits must arrive as the number
  // 85.
  expect([...phone.server.state.advertisements.values()].at(-1)).toMatchObject({
    owner_id: 2,
    evacuation_date: expect.any(String),
    sale: { total_price: 9_000_000_000 },
    estate: {
      area: 85,
      address: 'کوچه یاس',
      location: { coordinates: [expect.closeTo(51.42), expect.closeTo(35.74)] },
      residential: { floor_number: 0 },
      files: [expect.anything(), expect.anything()],
    },
  });
});

async function editPicturesOf501(phone: Phone) {
  await phone.signIn(3);
  await phone.restart(`${MARKETPLACE}/fa/my-listings`);
  await phone.press(/کد آگهی 501/);
  await phone.press('ویرایش');
  await phone.press('ویرایش تصاویر');
}

async function pickPhotos(phone: Phone) {
  await phone.press('افزودن عکس');
  await phone.press('انتخاب عکس از گالری');
}

test('a photo whose upload meets an expired sign-in stays on the phone, and is sent after the next one', async () => {
  const phone = await startPhone({ pictures: ['assets/png/city-rasht.png'] });
  // The count is fixed here, while estate stays the server's own object, so its files can be
  // compared with the count after the upload.
  const { estate, number_of_pictures: most } = phone.server.state.advertisements.get(501)!;
  const count = estate.files.length;
  await editPicturesOf501(phone);
  phone.server.state.tokens.clear();
  // The app's error for the 401 is thrown by whichever step of the phone comes next. Both steps
  // are therefore inside the expectation, which uses the error up before the test goes on.
  await expect(pickPhotos(phone).then(() => phone.see('خطا در آپلود تصویر'))).rejects.toThrow(/401/);
  await phone.press('متوجه شدم');
  await phone.press('افزودن عکس');
  await phone.signInHere(3);
  await phone.see(`${most}/${count + 1}`);
  // The number on the screen doesn't prove an upload, so the server's list is checked too.
  await phone.waitFor('the photo', () => estate.files.length === count + 1);
});

test('a photo without a size from the gallery keeps its proportions, and a file that is no picture is left out', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'varno-gallery-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const [broken, untyped] = ['broken.jpg', 'photo'].map((name) => join(folder, name));
  writeFileSync(broken, 'no picture');
  // The name of this file has no extension from which sharp could tell a format, so jpeg() has to
  // set it.
  await sharp({ create: { width: 1600, height: 1200, channels: 3, background: 'red' } })
    .jpeg()
    .toFile(untyped);

  const phone = await startPhone({ pictures: [broken, untyped] });
  const { files } = phone.server.state.advertisements.get(501)!.estate;
  const count = files.length;
  await editPicturesOf501(phone);
  await pickPhotos(phone);
  await phone.see(`40/${count + 1}`);

  // The old pictures take the indexes 0 to count - 1, so the new one is at count.
  const { path } = phone.server.state.advertisements.get(501)!.estate.files[count];
  const stored = await phone.server.app.request(`/img/800/${path}`);
  // 1600 by 1200 and 1200 by 900 are both 4 to 3, so the picture has shrunk without being
  // stretched.
  expect(await sharp(await stored.bytes()).metadata()).toMatchObject({ width: 1200, height: 900 });
  expect(phone.device.alerts[0]).toContain('عکسی نیست');
  // No decoded picture may stay in memory, not even after the file that failed.
  expect(phone.device.bitmaps.size).toBe(0);
});

test('no copies of papers stay on the phone: after going back, sending, a restart, or a sign-out', async () => {
  const phone = await startPhone({ pictures: ['assets/png/owl.png'] });
  const copies = () => copiesOn(phone).length;
  const pickPaper = async () => {
    await phone.press('ویرایش');
    await phone.press('ویرایش مشخصات شغلی');
    await phone.press('آپلود تصویر کارت ملی');
    await phone.press('انتخاب عکس از گالری');
    await phone.find('تایید', 'button');
    // Stops before the cut is confirmed, while the picked file is the one copy in the cache.
    expect(copies()).toBe(1);
  };
  const pickAndCut = async () => {
    await pickPaper();
    await phone.press('تایید');
    await phone.waitFor('the picture', () => !phone.shows('تایید'));
    // The picked file and its cut version may exist side by side for a moment, so the test waits
    // until one is left.
    await phone.waitFor('its only copy', () => copies() === 1);
  };
  await phone.signIn(5);
  await pickAndCut();
  await phone.back();
  expect(copies()).toBe(0);

  await pickAndCut();
  await phone.press('ثبت نهایی');
  await phone.find('ویرایش', 'button');
  expect(phone.server.state.agents.get(1)).toMatchObject({ id_card_path: expect.stringMatching(/^uploads/) });
  expect(copies()).toBe(0);

  await pickPaper();
  // Starts without the background event that restart sends first, so the app gets no notice of its
  // end. The files stay on the device, and the new start has to remove the copy.
  await phone.start();
  expect(copies()).toBe(0);

  await phone.press('پروفایل', 'tab');
  await pickAndCut();
  // The action goes straight to the store, past the screens. It doesn't move the app's clock, so
  // the wait after it lets the app react.
  phone.store.dispatch(signedOut(null));
  await phone.wait();
  expect(copies()).toBe(0);
});

test.each([
  [28, 'دوربین و حافظه', { storage: false }],
  [29, 'دوربین', { camera: false }],
])('on Android API %d, a user who refuses the camera is told what to allow: %s', async (apiLevel, needed, refused) => {
  const phone = await startPhone({ apiLevel, pictures: ['assets/png/owl.png'] });
  // Overrides only the named permission. On API 28 a refusal of the storage alone must already
  // bring up the message that names both.
  Object.assign(phone.device.allows, refused);
  const take = async () => {
    await phone.press('تغییر تصویر');
    await phone.press('گرفتن عکس');
  };
  await phone.signIn(2);
  await phone.press('ثبت مشخصات کاربری');
  await take();
  await phone.waitFor('the alerts', () => phone.device.alerts.length > 1);
  expect(phone.device.alerts[0]).toBe(`برای گرفتن عکس، دسترسی به ${needed} را در تنظیمات دستگاه فعال کنید.`);

  // Android 10 and later don't need the storage permission.
  Object.assign(phone.device.allows, { camera: true, storage: apiLevel < 29 });
  await take();
  await phone.find('تایید', 'button');
});
