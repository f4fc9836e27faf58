/*
 * Checks push notifications from both ends: what the app does with those that arrive or are
 * opened, and which player id and usage events it sends out. The tests emit the events of the
 * native push module through the phone, then read the screen, the navigation state, the requests
 * that the device has sent or the lines that the server has printed. The device and the server
 * outlive a restart of the app, so values set on them before it are there at the next start.
 */
import { expect, test } from 'vitest';
import { localSettings } from '../../server/settings';
import { type Phone, startPhone } from './phone';
import { MARKETPLACE } from './setup';

const PLAYER_ID = '5b1e0c3a-0000-4000-8000-000000000001';

const open = (phone: Phone, additionalData?: object) =>
  phone.emit('onNotificationClicked', {
    result: {},
    notification: { notificationId: 'a', body: 'متن', additionalData },
  });

/**
 * Reads the first token request that the device has sent, so a test may sign in only once before
 * it asks. Without a login it throws.
 */
const playerIdOfLogin = ({ device }: Phone) =>
  JSON.parse(device.sent.find(({ url }) => url.pathname === '/oauth/token')!.body).one_signal_uuid;

test('a notification that comes while the app is open appears in the app, but not in the tray', async () => {
  const phone = await startPhone();
  expect(phone.device.push).toMatchObject({ appId: localSettings.push_app_id, hasAskedPermission: true });

  await phone.emit('onNotificationWillDisplay', { notificationId: 'a', title: 'خانه تازه', body: 'در محله شما' });
  await phone.see('خانه تازه');
  await phone.see('در محله شما');
  await phone.back();
  expect(phone.shows('خانه تازه')).toBe(false);

  // A missing title must not make the app show the message under the word for an error.
  await phone.emit('onNotificationWillDisplay', { notificationId: 'b', body: 'بدون عنوان' });
  await phone.see('بدون عنوان');
  expect(phone.shows('خطا')).toBe(false);
  expect(phone.device.push.inTray).toEqual([]);
});

test('an opened notification follows its link; one without a link does nothing', async () => {
  const phone = await startPhone();
  // Covers missing data, data without a link, a link that is no string, and an address of the
  // marketplace that must open no screen either.
  for (const data of [undefined, {}, { deeplink: 7 }, { deeplink: `${MARKETPLACE}/fa/alert` }]) await open(phone, data);
  // A single route means that none of the four has pushed a screen.
  expect(phone.store.getState().nav.routes).toHaveLength(1);

  const { id } = [...phone.server.state.advertisements.values()].find(({ status }) => status === 'LIVE')!;
  await open(phone, { deeplink: `${MARKETPLACE}/fa/listing/${id}` });
  await phone.see(`کد آگهی: ${id}`);
});

test('the login sends the player id that the service knows at the start, even without the permission', async () => {
  const phone = await startPhone();
  phone.device.push.playerId = PLAYER_ID;
  phone.device.allows.notifications = false;
  // The app has already started once without the id, so only a new start can read it.
  await phone.restart();
  await phone.signIn(2);
  expect(playerIdOfLogin(phone)).toBe(PLAYER_ID);
});

test('the login also sends a player id that a new installation gets only after its start', async () => {
  const phone = await startPhone();
  await phone.emit('onSubscriptionChanged', {
    previous: { optedIn: false },
    current: { id: PLAYER_ID, optedIn: true },
  });
  await phone.signIn(2);
  expect(playerIdOfLogin(phone)).toBe(PLAYER_ID);
});

test('a sign-in sends one usage event, and a later start sends none', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  // The printed lines of both starts are compared together, so a second event after the restart
  // would make the list too long.
  await phone.restart();
  await phone.wait(1000);
  const events = phone.server.printed.filter((line) => line.startsWith('usage event'));
  expect(events).toEqual(['usage event "login" {"method":"inApp","success":true}']);
});
