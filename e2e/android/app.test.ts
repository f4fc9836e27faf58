/*
 * Tests the app as a whole on the simulated phone: its start, restarts, links, the back button,
 * pictures, and the phone's own apps. Each test starts its own phone, whose `server` holds the
 * data behind the app and whose `device` records what the app asks of Android. A test changes the
 * device or the server between presses and then checks the screen or these records.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { drawnBanner } from '../../server/advertisements/banners';
import { pressMap, seeOnMap } from './mapSteps';
import { type Phone, startPhone } from './phone';
import { MARKETPLACE } from './setup';

/**
 * This count belongs to the map screen, so the tests use it as the sign that the map is shown.
 */
const HOMES_COUNT = /^نمایش \d+ از \d+ آگهی$/;

/**
 * The first live home. The server's starting data must hold at least one, or the tests that use it
 * fail on undefined.
 */
const liveHome = ({ server }: Phone) =>
  [...server.state.advertisements.values()].find(({ status }) => status === 'LIVE')!;

test('the app starts with homes on the map, and a press on one shows its card', async () => {
  const phone = await startPhone();
  await phone.see(HOMES_COUNT);
  const [{ head, feature }] = (await seeOnMap(phone, 'symbol')).marksInSight('symbol');
  const code = `کد آگهی ${feature.properties?.id}`;
  // The code must be missing before the press, or finding it afterwards would prove nothing.
  expect(phone.shows(code)).toBe(false);
  await pressMap(phone, head);
  await phone.see(code);
});

test('a user is still signed in after a restart, and nothing of theirs is readable on the disk', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  await phone.restart();
  await phone.press(/^پروفایل/, 'tab');
  await phone.see('سارا رضایی');

  const saved = Buffer.concat([...phone.device.files.values()]);
  // With no saved files the next check would pass without testing anything.
  expect(saved.length).toBeGreaterThan(0);
  expect(saved.includes('09120000002')).toBe(false);
});

test('a link opens its home; the back button leads to the map, and then out of the app', async () => {
  const phone = await startPhone();
  const { id, estate } = liveHome(phone);
  await phone.restart(`${MARKETPLACE}/fa/listing/${id}`);
  await phone.see(new RegExp(estate.address!));

  await phone.back();
  await phone.see(HOMES_COUNT);
  // Checked between the two presses, so that an app that exits at the first one fails here.
  expect(phone.runtime.hasExited).toBe(false);
  await phone.back();
  expect(phone.runtime.hasExited).toBe(true);
});

test("a banner's link to a home of the site opens that home, although Android hands it back to the app", async () => {
  const phone = await startPhone();
  const [first, second] = [...phone.server.state.advertisements.values()].filter(({ status }) => status === 'LIVE');
  const banner = { ...drawnBanner(1), link: `${MARKETPLACE}/fa/listing/${second.id}` };
  // The original function is kept before it is replaced below. The new one calls it, and would
  // call itself without end if it read `phone.device.network` instead.
  const { network } = phone.device;
  phone.device.network = async (request) => {
    const answer = await network(request);
    // Only the answer for the first home gets the banner. Its body can be read just once, so a new
    // response is made from it; other answers pass through unread.
    return request.url.endsWith(`/advertisement/${first.id}`)
      ? Response.json({ ...(await answer.json()), banner })
      : answer;
  };
  await phone.restart(`${MARKETPLACE}/fa/listing/${first.id}`);
  await phone.press('تبلیغ', 'link');
  // Plays the part of Android: the link that the app asked the phone to open comes back to the app
  // as a `url` event.
  await phone.emit('url', { url: phone.device.opened[0] });
  await phone.see(`کد آگهی: ${second.id}`);
});

test('the film behind the sign-in plays again when the user returns to the app', async () => {
  const phone = await startPhone();
  await phone.press('پروفایل', 'tab');
  await phone.waitFor('the film', () => phone.device.isFilmPlaying);
  await phone.emit('appStateDidChange', { app_state: 'background' });
  await phone.emit('appStateDidChange', { app_state: 'active' });
  expect(phone.device.isFilmPlaying).toBe(true);

  // A link that is opened in the running app pauses the app, and resumes it before React renders.
  phone.runtime.emit('appStateDidChange', { app_state: 'background' });
  await phone.emit('appStateDidChange', { app_state: 'active' });
  expect(phone.device.isFilmPlaying).toBe(true);
});

test.each(['انتخاب عکس از گالری', 'گرفتن عکس'])(
  'a picture is cropped and uploaded, with white for what is transparent: %s',
  async (source) => {
    const phone = await startPhone({ pictures: ['assets/png/owl.png'] });
    await phone.signIn(2);
    await phone.press('ثبت مشخصات کاربری');
    await phone.press('تغییر تصویر');
    await phone.press(source);
    await phone.press('تایید');
    // The upload ends on the server some time after the press, so the test waits for the path of
    // the account to change.
    await phone.waitFor('the upload', () =>
      phone.server.state.accounts.get(2)!.display_picture_path?.startsWith('uploads/'),
    );
    const path = phone.server.state.accounts.get(2)!.display_picture_path;
    const stored = await phone.server.app.request(`/img/800/${path}`);
    // Reads the top left pixel as raw bytes. Exactly three of them, all 255, mean white and also
    // that the stored picture has no alpha channel.
    const corner = await sharp(await stored.bytes())
      .extract({ left: 0, top: 0, width: 1, height: 1 })
      .raw()
      .toBuffer();
    expect([...corner]).toEqual([255, 255, 255]);
    // The bitmaps made for cropping must all be released by the end, or they would go on holding
    // memory.
    expect(phone.device.bitmaps.size).toBe(0);
  },
);

test("a home is shared and its owner is called through the phone's own apps", async () => {
  const phone = await startPhone();
  const { id } = liveHome(phone);
  await phone.signIn(2);
  await phone.restart(`${MARKETPLACE}/fa/listing/${id}`);
  await phone.press('اشتراک گذاری');
  expect(phone.device.shared).toEqual([expect.stringContaining(`${MARKETPLACE}/fa/listing/${id}`)]);
  await phone.press('تماس');
  await phone.press('تماس تلفنی');
  // The whole list is compared, so opening a second link would fail the test too.
  expect(phone.device.opened).toEqual([expect.stringMatching(/^tel:\d+$/)]);
});

test('a request that failed because the connection was lost is sent at the retry', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  await phone.press('ثبت مشخصات کاربری');
  await phone.type('نام', 'سهیلا');
  // The connection is cut only now, because signing in needs it.
  phone.device.isOnline = false;
  // The failed request makes the press itself reject, so the error has to be expected here for the
  // test to go on.
  await expect(phone.press('ثبت و ادامه')).rejects.toThrow(/ connection$/);
  phone.device.isOnline = true;
  await phone.press('تلاش مجدد');
  // The new first name beside the old surname shows that the retry sent what was typed before the
  // failure.
  await phone.see('سهیلا رضایی');
});
