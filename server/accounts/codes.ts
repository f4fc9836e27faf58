import { randomInt } from 'node:crypto';
import { minutes } from '../dates';
import { forbidden } from '../http';
import type { Code, CodePurpose, State } from '../state';

const lifetime = minutes(10);
const triesPerCode = 5;
const codesPerLifetime = 10;

const openCodes = (state: State, purpose: CodePurpose) =>
  state.codes.filter(
    (code) => code.purpose === purpose && code.expires_at > state.now.getTime() && code.wrong_tries < triesPerCode,
  );

/** Sends a code: it appears on the console. Older ones for the same purpose and receiver end. */
export function sendCode(state: State, purpose: CodePurpose, account_id: number, sent_to: string) {
  const now = state.now.getTime();
  const recent = state.codes.filter((code) => code.sent_to === sent_to && code.expires_at > now);
  if (recent.length >= codesPerLifetime) {
    throw forbidden('تعداد درخواست های شما بیش از حد مجاز است. لطفا چند دقیقه دیگر دوباره تلاش کنید.', {
      response_description: 'Token threshold for this type of token reached.',
    });
  }
  for (const code of recent) {
    if (code.purpose === purpose) code.wrong_tries = triesPerCode;
  }
  const taken = new Set(openCodes(state, purpose).map((open) => open.code));
  let code: string;
  do {
    code = String(randomInt(10_000, 100_000));
  } while (taken.has(code));

  state.codes.splice(0, state.codes.length, ...state.codes.filter((old) => old.expires_at > now));
  state.codes.push({ purpose, code, account_id, sent_to, expires_at: now + lifetime, wrong_tries: 0 });
  state.surroundings.print(`${sent_to}  code ${code}  (${purpose})`);
}

/**
 * Takes the code out of use and returns it, or counts a wrong try on every code that was meant.
 * Without a receiver the code alone has to name its account.
 */
export function redeemCode(
  state: State,
  purpose: CodePurpose,
  typed: string | null,
  { sent_to, account_id }: Partial<Code> = {},
): Code | null {
  const open = openCodes(state, purpose).filter(
    (code) =>
      (sent_to === undefined || code.sent_to === sent_to) &&
      (account_id === undefined || code.account_id === account_id),
  );
  const right = open.find((code) => code.code === typed);
  if (!right) {
    for (const code of open) code.wrong_tries += 1;
    return null;
  }
  right.wrong_tries = triesPerCode;
  return right;
}
