/*
 * Builds console loggers that print only while the debug setting is on.
 */
import { AppConfig } from './settings';

const write =
  (stream: 'log' | 'warn' | 'error') =>
  (first: unknown, ...rest: unknown[]): void => {
    // The setting is read at each call, not at import.
    if (AppConfig.isDebug) console[stream](first, rest);
  };

// For development: a release logs nothing.
export const clog = write('log');
export const cwarn = write('warn');
export const cerror = write('error');
