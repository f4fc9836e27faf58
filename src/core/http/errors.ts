import type { Answer } from './send';

/** What a branch keeps of a failed call: nothing but an empty record when no answer came. */
export type StoredError =
  | { data: unknown; statusCode: number; url: string; errors?: undefined }
  | { errors: Record<string, never>; data?: undefined; statusCode?: undefined; url?: undefined };

export const noError: StoredError = { errors: {} };

export const storedError = (error: Answer | null | undefined): StoredError =>
  error ? { data: error.data, statusCode: error.status, url: error.config.url } : noError;
