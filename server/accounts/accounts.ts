/*
 * Finds, creates and authenticates accounts in the marketplace's state. Phone numbers and e-mails
 * are compared in a normalised form, while passwords are kept only as salted scrypt hashes.
 */
import { randomBytes, randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';
import { plain } from '../persian';
import type { Account, State } from '../state';

/**
 * Stored hashes depend on this value: after a change, existing passwords no longer match.
 */
const cost = { N: 1024 };

/**
 * The result is `salt:hash` in hex, which `isPassword` splits again.
 */
export function hashPassword(password: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${scryptSync(password, salt, 32, cost).toString('hex')}`;
}

export function isPassword(account: Account, password: string | null) {
  if (!account.password || password === null) return false;
  const [salt, hash] = account.password.split(':').map((part) => Buffer.from(part, 'hex'));
  // `timingSafeEqual` throws on different lengths, so the 32 here must equal the length in
  // `hashPassword`.
  return timingSafeEqual(hash, scryptSync(password, salt, 32, cost));
}

/** Phone numbers are the same when their last ten digits are. */
export function phoneKey(phoneNumber: string | null) {
  // Both 0912 345 6789 and +98 912 345 6789 give 9123456789; fewer than ten digits give null,
  // which matches no account.
  const digits = plain(phoneNumber ?? '').replace(/\D/g, '');
  return digits.length >= 10 ? digits.slice(-10) : null;
}

function find(state: State, matches: (account: Account) => boolean) {
  const found = [...state.accounts.values()].filter(matches);
  // An unconfirmed sign-up may share a number with a confirmed account, which then wins.
  return found.find((account) => account.is_confirmed) ?? found[0] ?? null;
}

export function findByPhone(state: State, phoneNumber: string | null) {
  const key = phoneKey(phoneNumber);
  return key === null ? null : find(state, (account) => phoneKey(account.phone_number) === key);
}

export function findByEmail(state: State, email: string | null) {
  const key = email?.toLowerCase();
  return key === undefined ? null : find(state, (account) => account.email?.toLowerCase() === key);
}

/**
 * Only builds the record; the caller has to put it into `state.accounts`.
 */
export function newAccount(state: State, names: Pick<Account, 'first_name' | 'surname' | 'phone_number'>): Account {
  return {
    id: state.newId(),
    ...names,
    email: null,
    gender: null,
    date_of_birth: null,
    display_picture_path: null,
    balance: 0,
    password: null,
    is_confirmed: false,
    alerts_read: 0,
  };
}

export function issueToken(state: State, account: Account) {
  const token = randomUUID();
  state.tokens.set(token, account.id);
  return { token_type: 'Bearer', access_token: token };
}
