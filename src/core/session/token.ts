import { AppConfig } from '../settings';
import type { StoreState } from '../store/store';

/** The signed-in user's token. Without a user there is none, even while a token waits for its user to be fetched. */
export const userToken = ({ auth }: StoreState, isForStoredToken = false): string | null =>
  auth.user || isForStoredToken ? auth.accessToken : null;

/** The token to send with a call: the user's, or else the one for guests. */
export const getToken = (state: StoreState, isForStoredToken?: boolean) =>
  userToken(state, isForStoredToken) || (AppConfig.access_token as string);

export const authorization = (token: string) => `${AppConfig.token_type} ${token}`;
