/*
 * Tests the camera view, which shows homes as cards over the picture of the camera, by feeding it
 * made-up sensor events. One home is moved to a known spot north of the phone, so its card must
 * appear when the phone faces north. The phones differ in their sensors and permissions, which
 * decide between the calibrated scene, the plain view and a message.
 */
import { expect, test } from 'vitest';
import { CAMERA_VIEW } from './fakes/camera';
import { type Phone, startPhone } from './phone';

/** A place in the desert, without any other home that could cover the tested one. */
const position = { latitude: 34.5, longitude: 53 };
const CARD = /فاصله از شما: 200 متر/;
const RETRY = /تلاش/;
/**
 * Without a gyroscope the app opens the plain view, which needs no calibration.
 */
const compassOnly = ['accelerometer', 'magnetometer'];

function moveHomeNorth({ server }: Phone) {
  const home = [...server.state.advertisements.values()].find(({ status }) => status === 'LIVE')!;
  // A degree of latitude is about 111 km, so 0.0018 degrees put the home some 200 metres due
  // north, the distance that `CARD` expects.
  home.public_location = { type: 'Point', coordinates: [position.longitude, position.latitude + 0.0018] };
  return home;
}

async function faceNorthByCompass(phone: Phone) {
  // An event sent before the app listens would be lost. The count is 0 until then, which keeps the
  // wait going.
  await phone.waitFor('the compass', () => phone.runtime.events.listenerCount('magnetometerDidUpdate'));
  await phone.emit('accelerometerDidUpdate', { x: 0, y: 1, z: 0 });
  // The phone stands upright, with gravity along y. The field has no x part, and its z part of -28
  // points out of the back, so the camera looks north; the -36 along y is the field's downward
  // dip.
  await phone.emit('magnetometerDidUpdate', { x: 0, y: -36, z: -28 });
}

const isCameraRunning = ({ runtime }: Phone) => runtime.fabric.views.some(({ name }) => name === CAMERA_VIEW);

test('with a gyroscope the scene calibrates and turns, and stops while the page of a home is open', async () => {
  const phone = await startPhone({ position });
  const home = moveHomeNorth(phone);
  const sensorListeners = () => phone.runtime.events.listenerCount('deviceMotionDidUpdate');

  await phone.press('دوربین');
  await phone.waitFor('the sensors', sensorListeners);
  await phone.emit('deviceMotionDidUpdate', {});
  await phone.face(70);
  await phone.see(/^جهت بهینه سازی/);
  // Turns to north in steps of 5 degrees, as a hand would, instead of in one jump.
  for (let heading = 60; heading >= 0; heading -= 5) await phone.face(heading);
  await phone.find(CARD, 'button');
  await phone.face(180);
  // The home is now behind the user, so its card must be gone.
  expect(phone.hasButton(CARD)).toBe(false);

  await phone.face(0);
  expect(isCameraRunning(phone)).toBe(true);
  await phone.press(CARD);
  await phone.see(`کد آگهی: ${home.id}`);
  // The page of the home covers the scene, which must release the camera and its sensor listener
  // meanwhile.
  expect([isCameraRunning(phone), sensorListeners()]).toEqual([false, 0]);
});

test('with only a compass the plain view opens, and a camera failure shows a message', async () => {
  const phone = await startPhone({ position, sensors: compassOnly });
  moveHomeNorth(phone);
  await phone.press('دوربین');
  const camera = await phone.waitFor('the camera', () => phone.views.find(({ name }) => name === CAMERA_VIEW));
  await faceNorthByCompass(phone);
  expect(phone.hasButton(CARD)).toBe(true);

  await phone.send(camera, 'MountError', { message: 'In use' });
  await phone.see(/^دوربین باز نشد/);
});

test('a camera that another app is using shows a message, and opens at the retry', async () => {
  const phone = await startPhone({ position, sensors: compassOnly, isCameraInUse: true });
  await phone.press('دوربین');
  await phone.see(/^دوربین باز نشد/);

  phone.device.isCameraInUse = false;
  await phone.press(RETRY);
  // The camera must still be open after 20 seconds, not just for a moment after the retry.
  await phone.wait(20_000);
  expect(isCameraRunning(phone)).toBe(true);
});

test('with an approximate position the view shows no cards, but asks for the precise one', async () => {
  const phone = await startPhone({ position, sensors: compassOnly });
  moveHomeNorth(phone);
  phone.device.allows.preciseLocation = false;
  await phone.press('دوربین');
  await phone.see(/^با موقعیت تقریبی/);

  phone.device.allows.preciseLocation = true;
  // The permission is granted before this press, since the app looks at it again only at the
  // retry.
  await phone.press(RETRY);
  await faceNorthByCompass(phone);
  await phone.find(CARD, 'button');
});

test('a phone without a compass, and a user who refuses the camera, stay on the map and learn why', async () => {
  const phone = await startPhone({ sensors: ['accelerometer', 'gyroscope'] });
  await phone.press('دوربین');
  await phone.see('تلفن همراه شما از فناوری واقعیت افزوده پشتیبانی نمی کند.');
  await phone.press('متوجه شدم');

  // With a magnetometer the phone passes the check that stopped it above, so the second press gets
  // as far as the permission for the camera.
  phone.device.sensors.push('magnetometer');
  phone.device.allows.camera = false;
  await phone.press('دوربین');
  await phone.waitFor('the advice', () => phone.device.alerts.find((text) => text.includes('دسترسی به دوربین')));
});
