/*
 * Describes answers of the server that are shared across the app: a failure, one page of a list,
 * and the build numbers of the app. These are types only, so nothing here checks an answer at run
 * time.
 */
import type { Num, Str } from '../reference/values';

export interface Failure {
  message: string;
  errors?: Record<string, string[]>; // 422: texts by field
  error?: string; // /oauth/token
  response_description?: string; // password/forgot
}

export interface Page<T> {
  data: T[];
  current_page: number;
  last_page: number;
  per_page: number;
  total: number;
  from: Num;
  to: Num; // first and last row, from 1
  next_page_url: Str;
  prev_page_url: Str;
  first_page_url: Str;
  last_page_url: Str;
  path: string;
}

export interface AppVersion {
  current_stable_build_number: number;
  minimum_stable_build_number: number;
  download_address?: string;
}
