import { localSettings } from '../server/settings';

const named = Object.entries(localSettings).map(([field, value]) => [`EXPO_PUBLIC_${field.toUpperCase()}`, value]);

/**
 * The environment for an app that uses the local marketplace: the marketplace's settings, and none of those that a real
 * installation has in `.env`. Without an address the app calls the one that it is served from.
 */
export function localEnvironment(address = ''): Record<string, string> {
  return {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_DOTENV: '1',
    ...Object.fromEntries(named),
    EXPO_PUBLIC_BASE_URL: address,
    EXPO_PUBLIC_USAGE_URL: `${address}/usage`,
  };
}
