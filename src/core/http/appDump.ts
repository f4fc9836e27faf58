/*
 * Posts an exception together with the `auth` branch of the store, and returns before the server
 * has answered.
 */
import { authorization } from '../session/token';
import { AppConfig } from '../settings';
import type { StoreState } from '../store/store';
import { send } from './send';

/** Reports an unexpected exception to the server. Nothing waits for the call, and its failure is ignored. */
export function appDump(exception: unknown, { auth }: StoreState, apiResult: object = {}, payload = ''): void {
  // The token is taken out here because the rest of the branch is sent as it is.
  const { accessToken: _, ...account } = auth;
  const report = {
    stack_trace: exception instanceof Error ? exception.message : String(exception),
    api_result: JSON.stringify(apiResult),
    redux_object: JSON.stringify(account),
    payload,
  };
  // Without the empty `catch`, a lost connection would become an unhandled rejection.
  send({
    method: 'POST',
    address: `${AppConfig.base_url}/api/app-dump`,
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: authorization(AppConfig.access_token),
    },
    body: JSON.stringify(report),
  }).catch(() => {});
}
