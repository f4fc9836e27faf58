/*
 * Tests how the form's text fields behave under typing, correcting and touching on the simulated
 * phone. `strike` edits a field key by key through the native text state and shows the caret in
 * its result, so one string checks both the formatting and the caret. `touch` only puts the finger
 * down, and the test then moves or lifts it. Within a test the steps build on each other, since
 * the field keeps its text.
 */
import { expect, test } from 'vitest';
import { createNavigate } from '../../src/core/navigation/actions';
import { createChangeAdvertisementTypeIdAction, createChangeEstateTypeIdAction } from '../../src/wizard/record/changes';
import { Hand } from './hand';
import { type Phone, startPhone } from './phone';
import type { View } from './runtime/fabric';
import type { Text } from './runtime/queries';
import { isPage } from './runtime/views';

const DEPOSIT = /^مبلغ رهن/;

async function openRentDetails() {
  const phone = await startPhone();
  phone.store.dispatch(createChangeAdvertisementTypeIdAction(2));
  phone.store.dispatch(createChangeEstateTypeIdAction(1));
  phone.store.dispatch(createNavigate('AddAdvertisementSixthStep'));
  return phone;
}

/** Presses keys in a field: "←" moves the caret, "<" erases backwards. Returns its text, with "|" for the caret. */
async function strike(phone: Phone, name: Text, keys: string, waitsForApp = true) {
  const { editTexts, keyboard } = phone.runtime;
  const field = await phone.find(name, 'textbox');
  // The caret is set on this object, and its text is read after the app has reformatted it, so it
  // has to be the field's live content and not a copy.
  const content = editTexts.contentOf(field);
  keyboard.focus(field);
  for (const key of keys) {
    if (key === '←') content.caret -= 1;
    else if (key === '<') editTexts.replace(field, content.caret - 1, content.caret, '');
    else editTexts.replace(field, content.caret, content.caret, key);
    // Without this wait, the keys all arrive before the app has had a turn to regroup the text;
    // only the wait after the loop lets it catch up.
    if (waitsForApp) await phone.wait();
  }
  await phone.wait();
  return `${content.text.slice(0, content.caret)}|${content.text.slice(content.caret)}`;
}

/** Puts a finger on the middle of a field. The topmost view at that place gets the touch. */
async function touch(phone: Phone, field: View) {
  const { layout } = phone.runtime.fabric;
  const { x, y, width, height } = phone.boxOf(field);
  const place = { x: x + width / 2, y: y + height / 2 };
  // Later children are drawn over earlier ones, so the last one that contains the place gets the
  // touch. That may be a view that covers the field.
  const uppermost = layout.pathOf(field)[1].children.findLast((view) => {
    const box = phone.boxOf(view);
    return box.x < place.x && place.x < box.x + box.width && box.y < place.y && place.y < box.y + box.height;
  });
  const hand = new Hand(phone, uppermost!);
  await hand.down(place);
  return { hand, place };
}

// Six steps left from the end of 500,000 put the caret after the 5. Typing 1 and 2 gives
// 51,2|00,000, the hyphen is dropped, and 3 gives 512,3|00,000. Erasing twice takes away the 3 and
// the 2, not a comma. The store holds the plain number without grouping.
test('the caret stays at the edit when an amount is grouped again, also when the app is slower than the user', async () => {
  const phone = await openRentDetails();
  expect(await strike(phone, DEPOSIT, '۵۰۰.۰۰۰')).toBe('500,000|');
  expect(await strike(phone, DEPOSIT, '←←←←←←12-3')).toBe('512,3|00,000');
  expect(await strike(phone, DEPOSIT, '<<')).toBe('5,1|00,000');
  expect(await strike(phone, DEPOSIT, '۷۸۹', false)).toBe('5,178,9|00,000');
  expect(phone.store.getState().advertisement.store.rent.mortgage_fee).toBe(5_178_900_000);
});

// In the date, three steps left put the caret behind 02, which is replaced by 05. The phone number
// is struck with twelve digits but keeps eleven, so seven steps left end behind 0935, where 35
// gives way to 12.
test('a date and a phone number are corrected in their middle', async () => {
  const phone = await startPhone();
  await phone.signIn(3);
  phone.store.dispatch(createNavigate('CreateAgentForm'));
  expect(await strike(phone, /^تاریخ/, '۱۳۹۶۰۲۱۱←←←<<۰۵')).toBe('1396/05|/11');
  expect(await strike(phone, /^شماره تلفن/, '093512345678←←←←←←←<<۱۲')).toBe('0912|1234567');
});

test('an e-mail address may end with the blank that a keyboard adds to a suggested word', async () => {
  const phone = await startPhone();
  await phone.signIn(2);
  phone.store.dispatch(createNavigate('UpdateEmail'));
  await phone.type(/^ایمیل/, 'new@varno.example ');
  await phone.tap('ثبت ایمیل');
  await phone.see('کد تائید مجددا برای شما ارسال شد.');
});

test('a drag that starts on a field scrolls the form, and a tap opens the keyboard', async () => {
  const phone = await openRentDetails();
  const field = await phone.find(DEPOSIT, 'textbox');
  const { fabric, keyboard } = phone.runtime;
  const form = fabric.layout.pathOf(field).find(isPage)!;

  // Moving the finger up by 40 must scroll the form by the same 40 and leave the keyboard closed.
  const { hand, place } = await touch(phone, field);
  await hand.move({ ...place, y: place.y - 40 });
  await hand.up();
  expect([fabric.layout.offsetOf(form).y, keyboard.isOpen]).toEqual([40, false]);

  // The finger is lifted where it came down, which makes this a tap.
  await (await touch(phone, field)).hand.up();
  await phone.waitFor('the keyboard', () => keyboard.isOpen);
  // The view over the field is gone, so that a finger can now place the caret and select text.
  expect(fabric.layout.pathOf(field)[1].children).toHaveLength(1);
});
