import { existsSync } from 'node:fs';
import { localSettings } from '../server/settings';

if (existsSync('.env')) process.loadEnvFile('.env');

type LocalSettings = typeof localSettings;

const variable = (field: string) => `EXPO_PUBLIC_${field.toUpperCase()}`;

/** What the local server and an app that talks to it agree on: stand-ins for all that the environment leaves out. */
export function agreedSettings(): LocalSettings {
  const fields = Object.entries(localSettings).map(([field, value]) => [field, process.env[variable(field)] || value]);
  return Object.fromEntries(fields) as LocalSettings;
}

/** The environment in which the app is built and run on this machine. */
export function localEnvironment(more: Record<string, string> = {}): Record<string, string> {
  const settings = Object.entries(agreedSettings()).map(([field, value]) => [variable(field), value]);
  return { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...Object.fromEntries(settings), ...more };
}
