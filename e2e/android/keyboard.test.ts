/*
 * Checks where a form's button stands while the keyboard is open, and whether the keyboard stays
 * when another screen comes on top. Typing into a field opens the keyboard, and the tests compare
 * the button's box with the keyboard's top or with an earlier place. Places are read again after
 * each change, because the layout moves.
 */
import { expect, test } from 'vitest';
import { createNavigate, createNavigationGoBack } from '../../src/core/navigation/actions';
import { startPhone } from './phone';
import { writeReview } from './reviewSteps';
import { SHORT_SCREEN } from './runtime/device';

test("a form's button is above the open keyboard, and moves back down when it closes", async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  phone.store.dispatch(createNavigate('NormalUserUpdate'));
  await phone.wait(100);
  const place = async () => phone.boxOf(await phone.find('ثبت و ادامه', 'button')).y;
  const before = await place();
  await phone.type(/^نام/, 'سارا');
  // It moves up by the height that the keyboard covers.
  expect(before - (await place())).toBe(phone.device.screen.height - phone.runtime.keyboard.top);

  phone.runtime.keyboard.blur();
  await phone.wait(100);
  expect(await place()).toBe(before);
});

test('a form that is on top again makes room for a keyboard that was opened while it was covered', async () => {
  const phone = await startPhone();
  const { keyboard } = phone.runtime;
  await phone.signIn(2);
  phone.store.dispatch(createNavigate('UpdatePhoneNumber'));
  await phone.type(/./, '09121234567');
  const place = async () => phone.boxOf(await phone.find('ثبت شماره موبایل', 'button')).y;
  // Typing has opened the keyboard, so this is the raised place that the form must have again at
  // the end.
  const aboveKeyboard = await place();
  await phone.press('ثبت شماره موبایل');
  // The notice above the code's field closes the keyboard.
  await phone.press('متوجه شدم');
  await phone.wait(100);
  // This opens the keyboard for the field of the second screen, while the first form lies covered
  // beneath it.
  await phone.type(/./, '1');

  phone.store.dispatch(createNavigationGoBack());
  await phone.wait(100);
  expect([keyboard.isOpen, await place()]).toEqual([true, aboveKeyboard]);
});

test('a review is saved by the first tap, on a button that a short phone shows above the keyboard', async () => {
  const phone = await startPhone({ screen: SHORT_SCREEN });
  await writeReview(phone, 'خوش قول');
  const { y, height } = phone.boxOf(await phone.find('ثبت نهایی نظر', 'button'));
  expect(y + height).toBeLessThanOrEqual(phone.runtime.keyboard.top);
  await phone.press('ثبت نهایی نظر');
  // The notice appears after a single press, so that press reached the button although the
  // keyboard was open.
  await phone.find('متوجه شدم', 'button');
});

test.each([
  ['goes under', 'NoInternet', false],
  ['stays for the field of', 'ForgotPassword', true],
] as const)('the keyboard %s %s, which covers the screen of its field', async (_, route, isOpen) => {
  const phone = await startPhone();
  phone.store.dispatch(createNavigate('LoginSecondStep'));
  // Leaves the keyboard open, so the next navigation covers a field that is in use.
  await phone.type('شماره موبایل', '0912');
  phone.store.dispatch(createNavigate(route));
  await phone.wait(100);
  expect(phone.runtime.keyboard.isOpen).toBe(isOpen);
});
