import type { Answer } from './send';

/** The error of a failed call as the store keeps it. Without an answer it holds only an empty `errors`. */
export type StoredError =
  | { data: unknown; statusCode: number; url: string; errors?: undefined }
  | { errors: Record<string, never>; data?: undefined; statusCode?: undefined; url?: undefined };

export const noError: StoredError = { errors: {} };

export const storedError = (error: Answer | null | undefined): StoredError =>
  error ? { data: error.data, statusCode: error.status, url: error.config.url } : noError;
