import { AppConfig } from './settings';

const write =
  (stream: 'log' | 'warn' | 'error') =>
  (first: unknown, ...rest: unknown[]): void => {
    if (AppConfig.isDebug) console[stream](first, rest);
  };

// For work on the app: a release writes nothing.
export const clog = write('log');
export const cwarn = write('warn');
export const cerror = write('error');
