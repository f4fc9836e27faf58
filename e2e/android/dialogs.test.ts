import { expect, test } from 'vitest';
import type { Place, Text } from '../routes';
import { accountOf, visit } from '../visit';
import { appOn } from './appOn';
import { startPhone } from './phone';
import { SHORT_SCREEN } from './runtime/device';
import { topModal } from './runtime/queries';

/** The dialogs that screens share, and those with a layout of their own: a route, the presses there, and a text. */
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

test.each(dialogs)('%s opens on a short phone, and the back button closes it', async (_, place, presses, shows) => {
  const phone = await startPhone({ screen: SHORT_SCREEN, pictures: ['assets/png/owl.png'] });
  const app = appOn(phone);
  const isOpen = () => Boolean(topModal(phone.runtime.fabric.roots));
  const account = accountOf(place);
  if (account) await phone.signIn(account);
  await visit(app, place);

  for (const name of presses) await app.press(name);
  await phone.waitFor('the dialog', () => isOpen() && phone.shows(shows));
  phone.inspect();

  await phone.back();
  expect(isOpen()).toBe(false);
});
