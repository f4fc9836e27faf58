/*
 * Reads phone numbers from raw input: anything but a list gives none, entries without a number are
 * dropped, and a missing type becomes `OTHER`.
 */
import type { PhoneNumber } from '../../src/agent/types';
import { list, record, text } from './values';

export const readPhoneNumbers = (value: unknown): PhoneNumber[] =>
  list(value)
    .map((entry) => ({
      phone_number: text(record(entry).phone_number) ?? '',
      type: text(record(entry).type) ?? 'OTHER',
    }))
    .filter(({ phone_number }) => phone_number !== '');
