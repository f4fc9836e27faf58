import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createNavigate, createNavigationGoBack } from '../core/navigation/actions';
import type { RouteName } from '../core/navigation/routes';
import { LOGIN_WITH_PHONE_NUMBER_SUCCESS } from '../core/session/actionTypes';
import { notJson, refusal as refusalWith } from '../testing/faults';
import type { Server } from '../testing/marketplace';
import { press, renderStack } from '../testing/screens';
import { type Store, screensOf, startSession } from '../testing/session';

let store: Store;
let server: Server;

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  ({ store, server } = startSession({ isFresh: true }));
  renderStack(store);
});
afterEach(() => vi.restoreAllMocks());

const open = (name: RouteName) => act(async () => store.dispatch(createNavigate(name as 'Messages')));
const routes = () => screensOf(store);
const user = () => store.getState().auth.user;
const field = (name: string) => screen.findByRole('textbox', { name });
const codeField = () => screen.findByPlaceholderText('# # # # #');
/** Types into the field that has the focus, as a phone's keyboard does. */
const type = (text: string) => userEvent.keyboard(text);
const hasFocus = async (element: Promise<HTMLElement>) => {
  const wanted = await element;
  await waitFor(() => expect(document.activeElement).toBe(wanted));
};
const read = async (text: string | RegExp) => {
  await screen.findByText(text);
  await press('متوجه شدم');
  await waitFor(() => expect(screen.queryByText(text)).toBeNull());
};
const refusal = (status: number) => refusalWith(status, 'سرور در دسترس نیست.');

async function signIn(phone: string) {
  await hasFocus(field('شماره موبایل'));
  await type(`${phone}{Enter}`);
  await hasFocus(codeField());
  await type(`${server.lastCode()}{Enter}`);
  await waitFor(() => expect(user()).not.toBeNull());
}

describe('signing up', () => {
  it('works with the keyboard alone, with Persian digits and after a wrong code', async () => {
    await open('SignUpFirstStep');
    await hasFocus(field('نام'));
    await type('مریم{Enter}رضایی {Enter}۰۹۱۲۷۶۵۴۳۲۱{Enter}');
    await hasFocus(codeField());
    await type('۰۰۰۰۰{Enter}');
    await read('کد وارد شده صحیح نیست.');
    const persian = [...server.lastCode()].map((digit) => '۰۱۲۳۴۵۶۷۸۹'[Number(digit)]).join('');
    await userEvent.clear(await codeField());
    await type(`${persian}{Enter}`);
    await waitFor(() =>
      expect(user()).toMatchObject({ first_name: 'مریم', surname: 'رضایی', phone_number: '09127654321' }),
    );
    expect(routes()).toEqual(['Home']);
    expect(store.getState().auth.register).toBeNull();
  });

  it('keeps what was typed when the server fails, and offers the sign-in if the number is taken', async () => {
    server.fail('/api/user', refusal(500), 1);
    await open('SignUpFirstStep');
    await hasFocus(field('نام'));
    await type('مریم{Enter}رضایی{Enter}09120000002{Enter}');
    await read('سرور در دسترس نیست.');
    expect(await field('نام')).toHaveProperty('value', 'مریم');
    await press('ثبت نام');
    await read('این شماره موبایل قبلا ثبت شده است.');
    await press('ورود به حساب کاربری');
    await waitFor(() => expect(routes()).toEqual(['Home', 'SignUpFirstStep', 'LoginFirstStep']));
  });
});

describe('a sign-in that another screen needs', () => {
  it('returns to that screen, also the second time, and its cross closes all its screens', async () => {
    await open('AdvertisementSeventhStep');
    const asking = routes();
    await open('QuickLogin');
    await press('ورود به حساب کاربری');
    await signIn('09120000001');
    expect(routes()).toEqual(asking);

    await act(async () => store.dispatch({ type: 'LOGOUT_SUCCESS' }));
    await open('QuickLogin');
    await press('ورود به حساب کاربری');
    await press('ورود با رمز عبور ثابت');
    await screen.findByPlaceholderText('رمز عبور');
    await press('بستن');
    expect(routes()).toEqual(asking);

    await open('QuickLogin');
    await press('ورود به حساب کاربری');
    await press('ورود با رمز عبور ثابت');
    await waitFor(() => expect(document.activeElement).toHaveProperty('placeholder', 'شماره موبایل'));
    await type('9120000002{Enter}varno123{Enter}');
    await waitFor(() => expect(user()?.id).toBeDefined());
    expect(routes()).toEqual(asking);
  });

  it('no longer returns there after its prompt was closed', async () => {
    await open('AgencyProfile');
    await open('QuickLogin');
    await waitFor(() => expect(store.getState().values.fetchUserReturnKey).not.toBeNull());
    await act(async () => store.dispatch(createNavigationGoBack()));
    expect(store.getState().values.fetchUserReturnKey).toBeNull();
    await open('LoginFirstStep');
    await signIn('09120000001');
    expect(routes()).toEqual(['Home']);
  });

  it('only fetches the user if there is a token already, and stays open when that fails', async () => {
    await open('AdvertisementSeventhStep');
    const asking = routes();
    await open('QuickLogin');
    const { access_token } = (await server.askForToken('09120000002', 'varno123', 'phone_password')).body;
    await act(async () => store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token }));
    server.fail('/api/user', refusal(503), 1);
    await press('ورود به حساب کاربری');
    await read('سرور در دسترس نیست.');
    expect(routes()).toEqual([...asking, 'QuickLogin', 'LoginFirstStep']);
    await act(async () => store.dispatch(createNavigationGoBack()));
    await press('ورود به حساب کاربری');
    await waitFor(() => expect(user()).not.toBeNull());
    expect(routes()).toEqual(asking);
  });
});

const unknown = 'کاربری با این شماره موبایل پیدا نشد.';
const tooMany = 'تعداد درخواست های شما بیش از حد مجاز است. لطفا چند دقیقه دیگر دوباره تلاش کنید.';

it.each([
  ['LoginFirstStep', '09129999999{Enter}', [unknown, 'شماره موبایل شما معتبر نیست.']],
  ['LoginSecondStep', '09120000002{Enter}not-this{Enter}', ['نام کاربری یا رمز عبور اشتباه است.']],
  ['ForgotPassword', '09120000002{Enter}', [tooMany, 'لطغا دقایقی دیگر مجددا تلاش کنید']],
] as const)('%s says what was refused, and stays open', async (name, typed, told) => {
  for (let sent = 0; sent < 10; sent += 1) {
    await server.call('POST', '/api/user/password/forgot', { phone_number: '09120000002' });
  }
  await open(name);
  await waitFor(() => expect(document.activeElement?.tagName).toBe('INPUT'));
  await type(typed);
  for (const text of told) await read(text);
  expect(routes()).toEqual(['Home', name]);
});

it.each([
  ['LoginSecondStep', '09120000002{Enter}varno123{Enter}'],
  ['LoginFirstStep', '09120000002{Enter}'],
] as const)('%s shows the reason of the server when the account may not sign in', async (name, typed) => {
  const message = 'حساب شما مسدود شده است.';
  server.fail('/oauth/token', { body: { error: 'blocked', message }, status: 401 }, 1);
  await open(name);
  await hasFocus(field('شماره موبایل'));
  await type(typed);
  if (name === 'LoginFirstStep') {
    await hasFocus(codeField());
    await type(`${server.lastCode()}{Enter}`);
  }
  await read(message);
  expect(user()).toBeNull();
});

it.each(['LoginFirstStep', 'ForgotPassword'] as const)(
  '%s takes the number that the browser suggests',
  async (name) => {
    await open(name);
    const phone = await screen.findByPlaceholderText(/^شماره موبایل/);
    // With "tel" alone, browsers suggest it with the country code.
    expect(phone.getAttribute('autocomplete')).toBe('tel-national');
  },
);

it('only fetches the user again when the code was accepted but the user could not be fetched', async () => {
  server.fail('/api/user', refusal(503), 1);
  await open('LoginFirstStep');
  await hasFocus(field('شماره موبایل'));
  await type('09120000001{Enter}');
  await hasFocus(codeField());
  await type(`${server.lastCode()}{Enter}`);
  await read('سرور در دسترس نیست.');
  expect(user()).toBeNull();
  await press('تایید شماره موبایل');
  await waitFor(() => expect(user()).not.toBeNull());
  expect(server.calls.map(({ call }) => call.split(' ')[1])).toEqual([
    '/api/user/one-time-password',
    '/oauth/token',
    '/api/user',
    '/api/user',
  ]);
  expect(routes()).toEqual(['Home']);
});

it('counts down to the next code, and says that it was sent only after the server has done so', async () => {
  await open('LoginFirstStep');
  await hasFocus(field('شماره موبایل'));
  await type('09120000001{Enter}');
  await codeField();
  expect(screen.queryByText(/مجددا برای شما/)).toBeNull();
  const later = Date.now() + 61_000;
  vi.spyOn(Date, 'now').mockImplementation(() => later);
  await screen.findByText('(0 ثانیه)');
  const first = server.lastCode();
  server.fail('/api/user/one-time-password', refusal(500), 1);
  await press('ارسال مجدد کد');
  await read('سرور در دسترس نیست.');
  expect(screen.queryByText(/مجددا برای شما/)).toBeNull();
  await press('ارسال مجدد کد');
  await read('کد تائید مجددا برای شما ارسال شد.');
  await hasFocus(codeField());
  expect(server.lastCode()).not.toBe(first);
  await screen.findByText('(60 ثانیه)');
});

it('sets a forgotten password without signing in, and focuses the right field after each message', async () => {
  const password = () => screen.findByPlaceholderText('رمز عبور خود را وارد کنید');
  await open('LoginSecondStep');
  await userEvent.click(await screen.findByRole('link', { name: 'فراموش کرده ام!' }));
  const phone = screen.findByPlaceholderText('شماره موبایل خود را وارد کنید');
  await hasFocus(phone);
  await type('۰۹۱۲۰۰۰۰{Enter}');
  await read('شماره موبایل وارد شده صحیح نمی باشد.');
  await hasFocus(phone);
  await type('۰۰۳{Enter}');
  await hasFocus(codeField());
  await type('00000{Enter}');
  await read('رمز شما عبور کوتاه تر از شش کاراکتر است');
  await hasFocus(password());
  await type('longer{Enter}');
  await read('کد وارد شده صحیح نیست.');
  await hasFocus(codeField());
  await type(`{Backspace>5}${server.lastCode()}{Enter}`);
  await waitFor(() => expect(routes()).toEqual(['Home', 'LoginSecondStep']));
  expect(user()).toBeNull();
  expect((await server.askForToken('09120000003', 'longer', 'phone_password')).status).toBe(200);
});

describe('a signed-in user', () => {
  beforeEach(async () => {
    await open('LoginFirstStep');
    await signIn('09120000001');
    await open('NormalUserUpdate');
  });

  it('gets a first password, and then needs it for another', async () => {
    await open('UpdatePassword');
    await userEvent.type(await screen.findByPlaceholderText('کلمه عبور خود را وارد کنید'), 'abcdef{Enter}');
    await waitFor(() => expect(user()?.has_password).toBe(true));
    await open('UpdatePassword');
    await userEvent.type(await screen.findByPlaceholderText('رمز عبور ثابت فعلی خود را وارد کنید'), 'wrong1');
    await userEvent.type(screen.getByPlaceholderText('کلمه عبور خود را وارد کنید'), 'ghijkl{Enter}');
    await read('رمز عبور قبلی اشتباه است.');
    await read('رمز عبور فعلی شما اشتباه است.');
    await hasFocus(screen.findByPlaceholderText('رمز عبور ثابت فعلی خود را وارد کنید'));
    expect(routes().at(-1)).toBe('UpdatePassword');
  });

  it.each([
    {
      name: 'UpdateEmail',
      placeholder: 'ایمیل خود را وارد کنید',
      taken: 'demo2@varno.example',
      isTaken: 'این ایمیل قبلا ثبت شده است.',
      free: 'new@varno.example',
      changed: { email: 'new@varno.example' },
    },
    {
      name: 'UpdatePhoneNumber',
      placeholder: 'شماره موبایل جدید خود را وارد کنید',
      taken: '09120000002',
      isTaken: 'این شماره موبایل قبلا ثبت شده است.',
      free: '۰۹۱۲۵۵۵۵۵۵۵',
      changed: { phone_number: '09125555555' },
    },
  ] as const)('$name: refuses a taken one, and changes to a free one after its code was typed', async (credential) => {
    await open(credential.name);
    const input = await screen.findByPlaceholderText(credential.placeholder);
    await userEvent.type(input, `${credential.taken}{Enter}`);
    await read(credential.isTaken);
    await userEvent.clear(input);
    await userEvent.type(input, `${credential.free}{Enter}`);
    await read('کد تائید مجددا برای شما ارسال شد.');
    await userEvent.type(await codeField(), `${server.lastCode()}{Enter}`);
    await waitFor(() => expect(user()).toMatchObject(credential.changed));
    expect(routes()).toEqual(['Home', 'NormalUserUpdate']);
  });

  it('returns to the home tabs when the sign-in expires while the code for an e-mail address is checked', async () => {
    server.fail('/api/user/change-credential/email/verify', refusal(401), 1);
    await open('UpdateEmail');
    await userEvent.type(await screen.findByPlaceholderText('ایمیل خود را وارد کنید'), 'new@varno.example{Enter}');
    await read('کد تائید مجددا برای شما ارسال شد.');
    await userEvent.type(await codeField(), `${server.lastCode()}{Enter}`);
    await read('سرور در دسترس نیست.');
    expect(user()).toBeNull();
    expect(routes()).toEqual(['Home']);
  });

  it('sees a message when the code for an e-mail address cannot be checked, and can send it again', async () => {
    const path = '/api/user/change-credential/email/verify';
    for (const reply of ['offline', notJson, refusal(500)] as const) server.fail(path, reply, 1);
    await open('UpdateEmail');
    await userEvent.type(await screen.findByPlaceholderText('ایمیل خود را وارد کنید'), 'new@varno.example{Enter}');
    await read('کد تائید مجددا برای شما ارسال شد.');
    await userEvent.type(await codeField(), `${server.lastCode()}{Enter}`);
    await read(/اتصال|اینترنت/);
    await press('تایید ایمیل');
    await read('خطا در اتصال به سرور');
    expect(user()?.email).not.toBe('new@varno.example');
    await press('تایید ایمیل');
    await read('سرور در دسترس نیست.');
    await press('تایید ایمیل');
    await waitFor(() => expect(user()?.email).toBe('new@varno.example'));
  });
});
