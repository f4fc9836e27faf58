import { createMarketplace } from './app';
import { localSettings } from './settings';
import type { Surroundings } from './state';

/** A marketplace to talk to in tests: its console, its clock, and calls in the name of anybody. */
export function openMarketplace(surroundings: Partial<Surroundings> = {}) {
  const printed: string[] = [];
  const { app, state } = createMarketplace({
    print: (line) => printed.push(line),
    approval_delay: 0,
    ...surroundings,
  });

  async function call(method: string, path: string, body?: unknown, token: string | null = localSettings.access_token) {
    const answer = await app.request(`http://local${path}`, {
      method,
      headers: token === null ? {} : { Authorization: `Bearer ${token}` },
      body: body instanceof FormData ? body : body === undefined ? undefined : JSON.stringify(body),
    });
    const isJson = answer.headers.get('Content-Type')?.includes('json');
    return { status: answer.status, headers: answer.headers, body: isJson ? await answer.json() : await answer.text() };
  }

  const askForToken = (username: string, password: string, grant_type: string) =>
    call('POST', '/oauth/token', {
      username,
      password,
      grant_type,
      client_id: localSettings.client_id,
      client_secret: localSettings.client_secret,
      one_signal_uuid: null,
    });

  /** Calls as one of the demo accounts, by the number at the end of its phone number. */
  async function signIn(account: number) {
    const phone = `0912000${String(account).padStart(4, '0')}`;
    const { body } = await askForToken(phone, 'varno123', 'phone_password');
    return (method: string, path: string, sent?: unknown) => call(method, path, sent, body.access_token);
  }

  const lastCode = () => /code (\d{5})/.exec(printed.at(-1) ?? '')?.[1] ?? '';

  return { app, state, printed, call, askForToken, signIn, lastCode };
}
