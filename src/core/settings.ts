import release from '../../release.json';

/**
 * The settings of this installation, read once at start. They come from the environment in which the app is built,
 * for both targets; the build fails when one of the secrets is missing (see app.config.ts).
 *
 * Each variable is written out in full, since the bundler replaces exactly this text by the value.
 */
const base_url = process.env.EXPO_PUBLIC_BASE_URL || globalThis.location?.origin || '';

export const AppConfig = Object.freeze({
  /** The marketplace's REST server: scheme and host. In the browser it is the page's own, unless set. */
  base_url,
  token_type: 'Bearer',
  /** The token of calls made while nobody is signed in. Secret. */
  access_token: process.env.EXPO_PUBLIC_ACCESS_TOKEN ?? '',
  client_id: process.env.EXPO_PUBLIC_CLIENT_ID || '2',
  /** Secret. */
  client_secret: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? '',
  /** A picture's address is this, followed directly by its path. */
  file_server_base_url: process.env.EXPO_PUBLIC_FILE_SERVER_BASE_URL || `${base_url}/img/800/`,
  /** Secret, and optional: the app's own AR scene needs no key. */
  ar_api_key: process.env.EXPO_PUBLIC_AR_API_KEY ?? '',
  app_current_stable_build_number: release.build,
  app_version: release.version,
  isDebug: __DEV__,
  /** The store through which this build is distributed. */
  market_type: (process.env.EXPO_PUBLIC_MARKET_TYPE || 'google_play') as 'google_play' | 'bazaar',

  /** Secret. */
  push_app_id: process.env.EXPO_PUBLIC_PUSH_APP_ID ?? '',
  /** Where the browser listens for push notifications. */
  push_url: process.env.EXPO_PUBLIC_PUSH_URL || `${base_url}/push`,
  /** Where usage events are posted. Without it none are sent. */
  usage_url: process.env.EXPO_PUBLIC_USAGE_URL ?? '',
  /** Secret. */
  geocoding_api_key: process.env.EXPO_PUBLIC_GEOCODING_API_KEY ?? '',
  /** The host that answers /maps/api/geocode/json. */
  geocoder_url: process.env.EXPO_PUBLIC_GEOCODER_URL || base_url,
  /** The host that answers /v1/geocode/cedarmaps.streets/, and the token it wants. */
  street_geocoder_url: process.env.EXPO_PUBLIC_STREET_GEOCODER_URL || base_url,
  street_geocoder_token: process.env.EXPO_PUBLIC_STREET_GEOCODER_TOKEN ?? '',
  map_style_url: process.env.EXPO_PUBLIC_MAP_STYLE_URL || `${base_url}/map/style.json`,
  web_site_url: process.env.EXPO_PUBLIC_WEB_SITE_URL || base_url,
  /** Area code, a blank, subscriber number. */
  support_phone_number: process.env.EXPO_PUBLIC_SUPPORT_PHONE_NUMBER || '021 00000000',
});
