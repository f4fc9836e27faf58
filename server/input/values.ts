import type { Day, Num, Str } from '../../src/reference/values';
import { type Call, invalid } from '../http';

/** What a body or a query holds before anybody has looked at it. */
export type Body = Record<string, unknown>;

export const isRecord = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** No body, `null` and `{}` mean the same, whatever the content type says. */
export async function body(call: Call): Promise<Body> {
  const text = (await call.req.text()).trim();
  if (text === '') return {};
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw invalid({ body: 'اطلاعات ارسال شده خوانا نیست.' });
  }
  return isRecord(value) ? value : {};
}

export function record(value: unknown): Body {
  return isRecord(value) ? value : {};
}

/** Numbers may come as texts; whatever is no number is none. */
export function number(value: unknown): Num {
  if (typeof value === 'number') return Number.isFinite(value) ? value : null;
  if (typeof value !== 'string' || value.trim() === '') return null;
  const read = Number(value);
  return Number.isFinite(read) ? read : null;
}

export function text(value: unknown): Str {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && value.trim() !== '' ? value.trim() : null;
}

/** "2024-03-20", if the calendar has such a day. */
export function day(value: unknown): Day | null {
  const read = new Date(`${value}T00:00Z`);
  return !Number.isNaN(read.getTime()) && read.toISOString().startsWith(`${value}T`) ? String(value) : null;
}

export function flag(value: unknown): boolean | null {
  if (value === true || value === 1 || value === '1' || value === 'true') return true;
  if (value === false || value === 0 || value === '0' || value === 'false') return false;
  return null;
}

export const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

export const numbers = (value: unknown): number[] =>
  list(value)
    .map(number)
    .filter((entry) => entry !== null);

export const texts = (value: unknown): string[] =>
  list(value)
    .map(text)
    .filter((entry) => entry !== null);

/** A query value; the text "null" means none. */
export function query(call: Call, name: string): Str {
  const value = call.req.query(name);
  return value === 'null' ? null : text(value);
}
