import { AppConfig } from '../settings';
import type { StoreState } from '../store/store';

/** The signed-in user's token. Without a user the guest's, even while a token waits for its user to be fetched. */
export const getToken = ({ auth }: StoreState, isForStoredToken = false) =>
  (auth.accessToken && (auth.user || isForStoredToken) ? auth.accessToken : AppConfig.access_token) as string;

export const authorization = (token: string) => `${AppConfig.token_type} ${token}`;
