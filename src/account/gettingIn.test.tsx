import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Suspense } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { openMarketplace } from '../../server/testing';
import { GlobalModalComponent } from '../app/GlobalModalComponent';
import { screenOf } from '../app/screens';
import { createStore } from '../app/store';
import { createNavigate, createNavigationGoBack } from '../core/navigation/actions';
import type { RouteName } from '../core/navigation/routes';
import { ScreenProvider } from '../core/navigation/screen';
import { LOGIN_WITH_PHONE_NUMBER_SUCCESS } from '../core/session/actionTypes';
import { useAppSelector } from '../core/store/store';

type Trouble = { path: string; reply?: Response };

let store: ReturnType<typeof createStore>;
let market: ReturnType<typeof openMarketplace>;
let calls: string[];
/** What happens to the next calls of a path, instead of an answer; without a reply the connection breaks. */
let troubles: Trouble[];

const insets = { top: 0, left: 0, right: 0, bottom: 0 };
const metrics = { insets, frame: { x: 0, y: 0, width: 390, height: 844 } };

/** The stack of screens above the home tabs, which are left out. */
function Stack() {
  const { routes, index } = useAppSelector((state) => state.nav);
  return routes.slice(1).map((route, position) => {
    const Screen = screenOf(route.routeName);
    const isOnTop = position + 1 === index;
    return (
      <div key={route.key} style={{ display: isOnTop ? undefined : 'none' }}>
        <ScreenProvider route={route} isOnTop={isOnTop}>
          <Suspense>
            <Screen />
          </Suspense>
        </ScreenProvider>
      </div>
    );
  });
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  vi.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
  market = openMarketplace();
  store = createStore();
  calls = [];
  troubles = [];
  vi.stubGlobal('fetch', async (address: string, { signal: _, ...call }: RequestInit) => {
    const { pathname } = new URL(address);
    calls.push(pathname);
    const trouble = troubles.find(({ path }) => path === pathname);
    if (!trouble) return market.app.request(address, call);
    troubles.splice(troubles.indexOf(trouble), 1);
    if (!trouble.reply) throw new TypeError('Failed to fetch');
    return trouble.reply;
  });
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <GlobalModalComponent />
        <Stack />
      </Provider>
    </SafeAreaProvider>,
  );
});

afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const open = (name: RouteName) => act(async () => store.dispatch(createNavigate(name as 'Messages')));
const routes = () => store.getState().nav.routes.map(({ routeName }) => routeName);
const user = () => store.getState().auth.user;
const field = (name: string) => screen.findByRole('textbox', { name });
const press = async (name: string | RegExp) => userEvent.click(await screen.findByRole('button', { name }));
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
const refusal = (status: number) => Response.json({ message: 'سرور در دسترس نیست.' }, { status });

async function signIn(phone: string) {
  await hasFocus(field('شماره موبایل'));
  await type(`${phone}{Enter}`);
  await hasFocus(codeField());
  await type(`${market.lastCode()}{Enter}`);
  await waitFor(() => expect(user()).not.toBeNull());
}

describe('signing up', () => {
  it('takes a new user in by the keyboard alone, with Persian digits and after a wrong code', async () => {
    await open('SignUpFirstStep');
    await hasFocus(field('نام'));
    await type('مریم{Enter}رضایی {Enter}۰۹۱۲۷۶۵۴۳۲۱{Enter}');
    await hasFocus(codeField());
    await type('۰۰۰۰۰{Enter}');
    await read('کد وارد شده صحیح نیست.');
    const persian = [...market.lastCode()].map((digit) => '۰۱۲۳۴۵۶۷۸۹'[Number(digit)]).join('');
    await userEvent.clear(await codeField());
    await type(`${persian}{Enter}`);
    await waitFor(() =>
      expect(user()).toMatchObject({ first_name: 'مریم', surname: 'رضایی', phone_number: '09127654321' }),
    );
    expect(routes()).toEqual(['Home']);
    expect(store.getState().auth.register).toBeNull();
  });

  it('keeps what was typed when the server fails, and offers the sign-in to a number that is taken', async () => {
    troubles.push({ path: '/api/user', reply: refusal(500) });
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

describe('a sign-in that another screen asked for', () => {
  it('returns exactly there, the second time too, and closes as one', async () => {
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

  it('is forgotten when its prompt is left', async () => {
    await open('AdvertisementSeventhStep');
    await open('QuickLogin');
    await waitFor(() => expect(store.getState().values.fetchUserReturnKey).not.toBeNull());
    await act(async () => store.dispatch(createNavigationGoBack()));
    expect(store.getState().values.fetchUserReturnKey).toBeNull();
    await open('LoginFirstStep');
    await signIn('09120000001');
    expect(routes()).toEqual(['Home']);
  });

  it('fetches the user whose token came before, and loses no place when that fails', async () => {
    await open('AdvertisementSeventhStep');
    const asking = routes();
    await open('QuickLogin');
    const { access_token } = (await market.askForToken('09120000002', 'varno123', 'phone_password')).body;
    await act(async () => store.dispatch({ type: LOGIN_WITH_PHONE_NUMBER_SUCCESS, access_token }));
    troubles.push({ path: '/api/user', reply: refusal(503) });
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
] as const)('%s says what was refused, and waits for another try', async (name, typed, told) => {
  for (let sent = 0; sent < 10; sent += 1) {
    await market.call('POST', '/api/user/password/forgot', { phone_number: '09120000002' });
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
] as const)('%s: tells why nobody may sign in now', async (name, typed) => {
  const message = 'حساب شما مسدود شده است.';
  troubles.push({ path: '/oauth/token', reply: Response.json({ error: 'blocked', message }, { status: 401 }) });
  await open(name);
  await hasFocus(field('شماره موبایل'));
  await type(typed);
  if (name === 'LoginFirstStep') {
    await hasFocus(codeField());
    await type(`${market.lastCode()}{Enter}`);
  }
  await read(message);
  expect(user()).toBeNull();
});

it('asks for the user alone when the code was taken but the user did not come', async () => {
  troubles.push({ path: '/api/user', reply: refusal(503) });
  await open('LoginFirstStep');
  await hasFocus(field('شماره موبایل'));
  await type('09120000001{Enter}');
  await hasFocus(codeField());
  await type(`${market.lastCode()}{Enter}`);
  await read('سرور در دسترس نیست.');
  expect(user()).toBeNull();
  await press('تایید شماره موبایل');
  await waitFor(() => expect(user()).not.toBeNull());
  expect(calls).toEqual(['/api/user/one-time-password', '/oauth/token', '/api/user', '/api/user']);
  expect(routes()).toEqual(['Home']);
});

it('counts down to the next code, and says that it was sent once it was', async () => {
  await open('LoginFirstStep');
  await hasFocus(field('شماره موبایل'));
  await type('09120000001{Enter}');
  await codeField();
  expect(screen.queryByText(/مجددا برای شما/)).toBeNull();
  const later = Date.now() + 61_000;
  vi.spyOn(Date, 'now').mockImplementation(() => later);
  await screen.findByText('(0 ثانیه)', {}, { timeout: 2000 });
  const first = market.lastCode();
  troubles.push({ path: '/api/user/one-time-password', reply: refusal(500) });
  await press('ارسال مجدد کد');
  await read('سرور در دسترس نیست.');
  expect(screen.queryByText(/مجددا برای شما/)).toBeNull();
  await press('ارسال مجدد کد');
  await read('کد تائید مجددا برای شما ارسال شد.');
  await hasFocus(codeField());
  expect(market.lastCode()).not.toBe(first);
  await screen.findByText('(60 ثانیه)');
});

it('sets a forgotten password, whoever reads a message types on, and nobody is signed in by it', async () => {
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
  await type(`{Backspace>5}${market.lastCode()}{Enter}`);
  await waitFor(() => expect(routes()).toEqual(['Home', 'LoginSecondStep']));
  expect(user()).toBeNull();
  expect((await market.askForToken('09120000003', 'longer', 'phone_password')).status).toBe(200);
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
  ] as const)('$name: refuses a taken one, and takes another once its code comes back', async (credential) => {
    await open(credential.name);
    const input = await screen.findByPlaceholderText(credential.placeholder);
    await userEvent.type(input, `${credential.taken}{Enter}`);
    await read(credential.isTaken);
    await userEvent.clear(input);
    await userEvent.type(input, `${credential.free}{Enter}`);
    await read('کد تائید مجددا برای شما ارسال شد.');
    await userEvent.type(await codeField(), `${market.lastCode()}{Enter}`);
    await waitFor(() => expect(user()).toMatchObject(credential.changed));
    expect(routes()).toEqual(['Home', 'NormalUserUpdate']);
  });

  it('is led home when the server no longer knows them while the code of an e-mail address is checked', async () => {
    troubles.push({ path: '/api/user/change-credential/email/verify', reply: refusal(401) });
    await open('UpdateEmail');
    await userEvent.type(await screen.findByPlaceholderText('ایمیل خود را وارد کنید'), 'new@varno.example{Enter}');
    await read('کد تائید مجددا برای شما ارسال شد.');
    await userEvent.type(await codeField(), `${market.lastCode()}{Enter}`);
    await read('سرور در دسترس نیست.');
    expect(user()).toBeNull();
    expect(routes()).toEqual(['Home']);
  });

  it('is told when the code of an e-mail address cannot be checked, and can send it again', async () => {
    const path = '/api/user/change-credential/email/verify';
    troubles.push({ path }, { path, reply: refusal(500) });
    await open('UpdateEmail');
    await userEvent.type(await screen.findByPlaceholderText('ایمیل خود را وارد کنید'), 'new@varno.example{Enter}');
    await read('کد تائید مجددا برای شما ارسال شد.');
    await userEvent.type(await codeField(), `${market.lastCode()}{Enter}`);
    await read(/اتصال|اینترنت/);
    await press('تایید ایمیل');
    await read('سرور در دسترس نیست.');
    await press('تایید ایمیل');
    await waitFor(() => expect(user()?.email).toBe('new@varno.example'));
  });
});
