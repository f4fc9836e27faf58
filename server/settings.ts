/**
 * Stand-in settings of the local set-up. They open nothing but the local marketplace server:
 * a real installation brings its own.
 */
const base64url = (value: object | string) =>
  Buffer.from(typeof value === 'string' ? value : JSON.stringify(value)).toString('base64url');

const guestToken = [
  base64url({ typ: 'JWT', alg: 'RS256' }),
  base64url({ aud: '2', jti: 'local-guest', sub: '', scopes: ['guest'] }),
  base64url('Not signed: this token is good for the local marketplace server only. '.repeat(9)),
].join('.');

export const localSettings = {
  access_token: guestToken,
  client_id: '2',
  client_secret: 'LocalMarketplaceClientSecret000000000000',
  push_app_id: '00000000-0000-4000-8000-000000000b0b',
  geocoding_api_key: 'local-geocoding-key-of-39-characters-00',
};

export type MarketplaceSettings = Pick<
  typeof localSettings,
  'access_token' | 'client_id' | 'client_secret' | 'push_app_id'
>;
