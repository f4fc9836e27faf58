import { isSignIn, signedOut } from '../session/actions';
import { authorization } from '../session/token';
import { AppConfig } from '../settings';
import type { Action } from '../store/actions';
import { restoreBranches } from '../store/persistence';
import { addressOf } from './mainLayer';
import { type Answer, CallFailed, logFailure, send } from './send';

/**
 * For the few account calls that handle their answers and refusals themselves:
 * it shows no messages, signs nobody out and opens no screens.
 */
interface ApiClient {
  /** Rejects with a `CallFailed`, whose `answer` is the server's refusal, if one came. */
  post: (path: string, body: object) => Promise<Answer>;
}

const createClient = (token: string): ApiClient => ({
  async post(path, body) {
    const call = {
      method: 'POST',
      address: addressOf(path),
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: authorization(token),
      },
      body: JSON.stringify(body),
    };
    try {
      const answer = await send(call);
      if (answer.status > 299) throw new CallFailed('refused', call.method, call.address, answer);
      if (typeof answer.data !== 'object') throw new CallFailed('unreadable', call.method, call.address);
      return answer;
    } catch (error) {
      logFailure(error);
      throw error;
    }
  },
});

interface ApiClientBranch {
  token: string;
  http: ApiClient | null;
}

export function apiClientReducer(
  branch: ApiClientBranch = { token: AppConfig.access_token, http: null },
  action: Action,
): ApiClientBranch {
  const withToken = (token: string) => ({ token, http: createClient(token) });
  if (isSignIn(action)) return withToken(action.access_token);
  // A saved guest token isn't used, since an update of the app may have brought another one.
  if (restoreBranches.match(action)) return withToken(action.data.auth?.accessToken ?? AppConfig.access_token);
  if (signedOut.match(action)) return withToken(AppConfig.access_token);
  return branch.http ? branch : withToken(branch.token);
}
