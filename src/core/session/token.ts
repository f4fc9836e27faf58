import { AppConfig } from '../settings';
import type { StoreState } from '../store/store';

/** The signed-in user's token. Without a user there is none, even while a token waits for its user to be fetched. */
export const getToken = ({ auth }: StoreState, isForStoredToken = false): string | null =>
  auth.user || isForStoredToken ? auth.accessToken : null;

/** Guests have a token of their own. */
export const authorization = (token: string | null) => `${AppConfig.token_type} ${token || AppConfig.access_token}`;
