/*
 * Opens the dialogs of the app on a small phone and checks that they fit and can be closed. The
 * table gives a route, the presses that lead from there to the dialog, and a text inside it; one
 * test runs for each row. A last test covers a message too long for the screen.
 */
import { expect, test } from 'vitest';
import type { Action } from '../../src/core/store/actions';
import type { Place, Text } from '../routes';
import { accountOf, visit } from '../visit';
import { appOn } from './appOn';
import { startPhone } from './phone';
import { SHORT_SCREEN } from './runtime/device';
import { isControl, nameOf, topModal } from './runtime/queries';

/** The shared dialogs and those with their own layout. Each has a route, the presses that open it, and its text. */
const dialogs: [dialog: string, place: Place, presses: Text[], shows: Text][] = [
  ['MultiOption', 'ViewAdvertisements', ['فهرست', 'مرتب سازی'], 'مرتب سازی'],
  ['Login', 'ViewAdvertisements', ['فهرست', 'پسندیدن'], 'ثبت نام'],
  ['ButtonGroupSelection', 'ViewAdvertisements', [/^فیلتر/, /^امکانات مبله/], 'تایید'],
  ['SortingModalComponent', 'AgentAgencyList', ['مرتب سازی'], 'مرتب سازی'],
  ['ModalMultiSelectComponent', 'AgentRequestFilter', [/^نوع درخواست/], 'تایید'],
  ['ConfirmModalComponent', 'UserOptions', ['خروج از حساب کاربری'], 'بله'],
  ['InfoModalComponent', 'ReportProblem', ['ملک آگهی شده دیگر موجود نیست', /^(ثبت|ارسال)/], /^گزارش شما/],
  ['ListChoiceModalComponent', 'RequestComponent', ['گزینه های درخواست'], 'تغییر محله ها'],
  ['ImageSourceDialogComponent', 'NormalUserUpdate', ['تغییر تصویر'], 'گرفتن عکس'],
  ['CropDialog', 'NormalUserUpdate', ['تغییر تصویر', 'گرفتن عکس'], 'تایید'],
  ['ContactModalComponent', 'AdvertisementProfile', ['تماس'], 'تماس تلفنی'],
  ['DatePickerFieldComponent', 'AddAdvertisementSixthStep', ['ثبت تاریخ تخلیه'], '15'],
  ['RegisterChoice', 'Profile', ['ثبت نام مشاورین املاک'], 'ثبت نام مشاور'],
  ['AdvertisementsFilterModalComponent', 'Augmented', ['فیلتر'], 'مشارکت'],
];

test.each(dialogs)(
  '%s opens on a short phone with the largest font, and the back button closes it',
  async (_, place, presses, shows) => {
    // The hardest case for a layout: a short screen with text at twice its size.
    const phone = await startPhone({ screen: SHORT_SCREEN, fontScale: 2, pictures: ['assets/png/owl.png'] });
    const app = appOn(phone);
    const isOpen = () => Boolean(topModal(phone.runtime.fabric.roots));
    // Some routes need an account. Signing in comes before the visit, so the route opens for the
    // right user.
    const account = accountOf(place);
    if (account) await phone.signIn(account);
    await visit(app, place);

    for (const name of presses) await app.press(name);
    // The text alone is not enough: for `MultiOption` the button on the page behind has the same
    // label as the dialog, so a modal must be open too.
    await phone.waitFor('the dialog', () => isOpen() && phone.shows(shows));
    phone.inspect();
    // Comparing names with an empty list, instead of counting, makes a failure tell which controls
    // are cut off.
    expect(phone.views.filter((view) => isControl(view) && phone.isCutOff(view)).map(nameOf)).toEqual([]);

    await phone.back();
    expect(isOpen()).toBe(false);
  },
);

test('a message longer than the phone scrolls above its button', async () => {
  const phone = await startPhone({ screen: SHORT_SCREEN });
  // Sixty repetitions overfill the short screen, and the different last word shows that the end of
  // the text was reached.
  const data = { titleText: 'خبر', text: `${'آگهی شما تایید نشد. '.repeat(60)} پایان` };
  // Dispatched straight to the store, so no screen has to produce such a long message.
  phone.store.dispatch({ type: 'SHOW_GLOBAL_MODAL', data } as Action);
  await phone.see(/پایان$/);
  await phone.press('متوجه شدم');
  // The button below the text must still be within reach and close the message.
  expect(phone.store.getState().globalModal.isVisible).toBe(false);
});
