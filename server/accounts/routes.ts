/*
 * Answers the account requests: signing up, logging in and out, and changing the profile, picture,
 * password, e-mail and phone number. Handlers take the shared `state` from the call, read the form
 * with `body`, and throw an error made by `../http` when they refuse a value. Proving a phone
 * number or e-mail takes two calls: in the first `sendCode` issues a code, in the second
 * `redeemCode` uses it up. Signing up stores an unconfirmed account, which can't log in until its
 * code has come back.
 */
import { Hono } from 'hono';
import { type Call, type Env, forbidden, invalid, pathId, user as signedIn, unauthorised } from '../http';
import { body, day, text } from '../input/values';
import { sentPicture } from '../pictures/uploads';
import type { Account, State } from '../state';
import { findByEmail, findByPhone, hashPassword, isPassword, issueToken, newAccount, phoneKey } from './accounts';
import { redeemCode, sendCode } from './codes';
import { alertsOf, showAlerts, user } from './view';

const wrongCode = { token: 'کد وارد شده صحیح نیست.' };
const unknownPhone = { phone_number: 'کاربری با این شماره موبایل پیدا نشد.' };
const takenPhone = 'این شماره موبایل قبلا ثبت شده است.';
const takenEmail = 'این ایمیل قبلا ثبت شده است.';

/** The two names of a form. A changed record may leave one out, but not empty it. */
function names(values: Record<string, unknown>, known?: Account) {
  // A field that is absent falls back to the known name; one that is present but holds no text
  // becomes null and is refused below.
  const first_name = text(values.first_name) ?? (values.first_name === undefined ? known?.first_name : null);
  const surname = text(values.surname) ?? (values.surname === undefined ? known?.surname : null);
  if (!first_name) throw invalid({ first_name: 'نام را وارد کنید.' });
  if (!surname) throw invalid({ surname: 'نام خانوادگی را وارد کنید.' });
  return { first_name, surname };
}

/** The account that a phone number or an e-mail names, once it is confirmed. */
function named(state: State, values: Record<string, unknown>) {
  // If the form holds both, the e-mail decides and the phone number is ignored.
  const account = values.email ? findByEmail(state, text(values.email)) : findByPhone(state, text(values.phone_number));
  return account?.is_confirmed ? account : null;
}

/**
 * The code goes to the address stored in the account, by the same channel that the form used to
 * name it.
 */
const receiver = (values: Record<string, unknown>, account: Account) =>
  values.email && account.email ? account.email : account.phone_number;

/**
 * Returns the hash, ready to store. Anything but a string counts as empty and is refused, with the
 * message under the name in `field`.
 */
function newPassword(value: unknown, field: string) {
  const password = typeof value === 'string' ? value : '';
  if (password.length < 6) throw invalid({ [field]: 'رمز عبور باید حداقل ۶ کاراکتر باشد.' });
  return hashPassword(password);
}

export const accountRoutes = new Hono<Env>();

accountRoutes.post('/api/user', async (call) => {
  const state = call.get('state');
  const values = await body(call);
  const phone_number = text(values.phone_number);
  if (phoneKey(phone_number) === null) throw invalid({ phone_number: 'شماره موبایل صحیح نیست.' });
  const account = newAccount(state, { ...names(values), phone_number: phone_number! });
  const known = findByPhone(state, phone_number);
  if (known?.is_confirmed) throw invalid({ phone_number: takenPhone });
  // This may throw when too many codes were sent. It comes before the two changes below, so an
  // earlier unconfirmed sign-up then stays as it was.
  sendCode(state, 'sign-up', account.id, account.phone_number);
  // A repeated sign-up replaces the unconfirmed account with the same number, so the newly typed
  // names count.
  if (known) state.accounts.delete(known.id);
  state.accounts.set(account.id, account);
  return call.json({ first_name: account.first_name, surname: account.surname, phone_number });
});

accountRoutes.post('/api/user/verification/verify', async (call) => {
  const state = call.get('state');
  const values = await body(call);
  const account = findByPhone(state, text(values.phone_number));
  if (account?.is_confirmed) throw invalid({ phone_number: takenPhone });
  // An unknown number and a wrong code get the same answer.
  if (!account || !redeemCode(state, 'sign-up', text(values.token), { sent_to: account.phone_number }))
    throw invalid(wrongCode);
  account.is_confirmed = true;
  return call.json(issueToken(state, account));
});

accountRoutes.post('/api/user/verification/re-send', async (call) => {
  const state = call.get('state');
  const account = findByPhone(state, text((await body(call)).phone_number));
  if (!account) throw invalid(unknownPhone);
  if (account.is_confirmed) throw invalid({ phone_number: takenPhone });
  sendCode(state, 'sign-up', account.id, account.phone_number);
  return call.json({});
});

accountRoutes.post('/api/user/one-time-password', async (call) => {
  const state = call.get('state');
  const values = await body(call);
  const account = named(state, values);
  if (!account) throw invalid(unknownPhone);
  sendCode(state, 'login', account.id, receiver(values, account));
  return call.json({});
});

accountRoutes.post('/oauth/token', async (call) => {
  const state = call.get('state');
  const { client_id, client_secret } = state.surroundings.settings;
  const values = await body(call);
  if (text(values.client_id) !== client_id || values.client_secret !== client_secret) {
    throw unauthorised({ message: 'این برنامه اجازه ورود ندارد.', error: 'invalid_client' });
  }
  // `phone_password` gives `phone` and `password`, `email_token` gives `email` and `token`. A
  // missing grant type becomes the text "undefined" and fails below.
  const [credential, kind] = String(values.grant_type).split('_');
  const name = text(values.username);
  const account = credential === 'email' ? findByEmail(state, name) : findByPhone(state, name);
  const sentTo = credential === 'email' ? account?.email : account?.phone_number;
  // A string is used exactly as typed, as `newPassword` does when it hashes one.
  const password = typeof values.password === 'string' ? values.password : text(values.password);
  // `redeemCode` stands last because it has an effect: it uses up the code or counts a wrong try.
  // It runs only for a confirmed account that has an address of the chosen kind.
  const isRight =
    ['phone', 'email'].includes(credential) &&
    account?.is_confirmed &&
    ((kind === 'password' && isPassword(account, password)) ||
      (kind === 'token' && sentTo && redeemCode(state, 'login', password, { sent_to: sentTo })));
  if (!isRight) {
    throw unauthorised({ message: 'نام کاربری یا رمز عبور اشتباه است.', error: 'invalid_credentials' });
  }
  return call.json(issueToken(state, account));
});

accountRoutes.get('/api/user', (call) => call.json(user(call.get('state'), signedIn(call))));

accountRoutes.delete('/api/user/logout', (call) => {
  signedIn(call);
  // Ends only the token of this request; the account's other tokens go on working.
  call.get('state').tokens.delete(bearer(call));
  return call.json({});
});

export const bearer = (call: Call) => (call.req.header('Authorization') ?? '').replace(/^Bearer\s+/i, '');

accountRoutes.put('/api/user/:id{[0-9]+}', async (call) => {
  const account = signedIn(call);
  // The address names an account, but people may change only their own.
  if (pathId(call) !== account.id) throw forbidden();
  const values = await body(call);
  // A field that is left out keeps its value, here and for the gender below.
  const birth = values.date_of_birth === undefined ? account.date_of_birth : day(values.date_of_birth);
  if (text(values.date_of_birth) && !birth) throw invalid({ date_of_birth: 'تاریخ تولد صحیح نیست.' });
  const gender = values.gender === undefined ? account.gender : values.gender;
  // `names` throws before anything is assigned, so a refused form leaves the account unchanged. A
  // gender other than the two known ones is stored as null.
  Object.assign(account, names(values, account), {
    date_of_birth: birth,
    gender: gender === 'MALE' || gender === 'FEMALE' ? gender : null,
  });
  return call.json(user(call.get('state'), account));
});

accountRoutes.post('/api/user/display-picture', async (call) => {
  const account = signedIn(call);
  account.display_picture_path = await sentPicture(call, 'display_picture');
  return call.json({ display_picture_path: account.display_picture_path });
});

accountRoutes.delete('/api/user/display-picture', (call) => {
  signedIn(call).display_picture_path = null;
  return call.json({});
});

accountRoutes.post('/api/user/password/set', async (call) => {
  const account = signedIn(call);
  // Setting works only while there is no password; after that, the change request below asks for
  // the old one.
  if (account.password) throw forbidden('شما قبلا رمز عبور تعیین کرده اید.');
  account.password = newPassword((await body(call)).password, 'password');
  return call.json({});
});

accountRoutes.post('/api/user/password/change', async (call) => {
  const account = signedIn(call);
  const values = await body(call);
  // This also refuses an account that has no password yet.
  if (!isPassword(account, typeof values.old_password === 'string' ? values.old_password : null)) {
    throw invalid({ old_password: 'رمز عبور قبلی اشتباه است.' });
  }
  account.password = newPassword(values.new_password, 'new_password');
  return call.json({});
});

accountRoutes.post('/api/user/password/forgot', async (call) => {
  const state = call.get('state');
  const values = await body(call);
  const account = named(state, values);
  if (!account) throw invalid(unknownPhone);
  // The purpose keeps these codes apart from login codes: neither kind is accepted in place of the
  // other.
  sendCode(state, 'new password', account.id, receiver(values, account));
  return call.json({ phone_number: account.phone_number });
});

accountRoutes.post('/api/user/password/reset', async (call) => {
  const state = call.get('state');
  const values = await body(call);
  // Checked before the code is redeemed, so that a password that is too short doesn't use up the
  // code.
  const password = newPassword(values.password, 'password');
  // The form names no account, so it comes from the code's `account_id`. This works because
  // `sendCode` never issues a code that is still open for the same purpose.
  const code = redeemCode(state, 'new password', text(values.token));
  const account = code && state.accounts.get(code.account_id);
  if (!account) throw invalid(wrongCode);
  account.password = password;
  return call.json({});
});

/** A new e-mail or phone number is set once the code sent to it comes back. */
const credentials = [
  {
    path: 'email',
    field: 'email',
    purpose: 'new e-mail',
    taken: takenEmail,
    isOne: (value: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value),
    find: findByEmail,
  },
  {
    path: 'phone-number',
    field: 'phone_number',
    purpose: 'new phone number',
    taken: takenPhone,
    isOne: (value: string) => phoneKey(value) !== null,
    find: findByPhone,
  },
] as const;

// Each entry gets two routes. For `email`, the first reads `new_email` and the second `_email`;
// for `phone_number`, they read `new_phone_number` and `_phone_number`.
for (const { path, field, purpose, taken, isOne, find } of credentials) {
  const newField = `new_${field}`;

  accountRoutes.post(`/api/user/change-credential/${path}/change`, async (call) => {
    const state = call.get('state');
    const account = signedIn(call);
    const values = await body(call);
    const value = text(values[newField]);
    if (!value || !isOne(value)) throw invalid({ [newField]: 'مقدار وارد شده صحیح نیست.' });
    const holder = find(state, value);
    // An unconfirmed holder doesn't block the value, since nobody has proved that it is theirs.
    if (holder?.is_confirmed) throw invalid({ [newField]: taken });
    sendCode(state, purpose, account.id, value);
    return call.json({ [newField]: value, navigation_key: values.navigation_key ?? null });
  });

  accountRoutes.post(`/api/user/change-credential/${path}/verify`, async (call) => {
    const state = call.get('state');
    const account = signedIn(call);
    const values = await body(call);
    const value = text(values[`_${field}`]);
    // The code must have been sent to this very value and requested by this account, so the value
    // can't be swapped between the two calls.
    const meant = { sent_to: value ?? '', account_id: account.id };
    if (!value || !redeemCode(state, purpose, text(values.token), meant)) throw invalid(wrongCode);
    // Asked again, because another account may have confirmed the same value since the code was
    // sent.
    if (find(state, value)?.is_confirmed) throw invalid({ [newField]: taken });
    account[field] = value;
    return call.json({});
  });
}

accountRoutes.get('/api/user/alert', (call) => {
  const state = call.get('state');
  const account = signedIn(call);
  // Fetching the list marks it as read: the count of alerts at this moment is stored, and not
  // which ones were seen.
  account.alerts_read = alertsOf(state, account).length;
  return call.json({ data: showAlerts(state, account) });
});

accountRoutes.get('/api/version/android', (call) =>
  call.json({ current_stable_build_number: 2, minimum_stable_build_number: 1 }),
);

accountRoutes.post('/api/app-dump', async (call) => {
  const values = await body(call);
  // Only the first line is printed, cut to 200 characters, so a long dump doesn't fill the
  // console.
  const firstLine = text(values.stack_trace)?.split('\n')[0].slice(0, 200) ?? 'without a stack trace';
  call.get('state').surroundings.print(`app dump: ${firstLine}`);
  return call.json({});
});
