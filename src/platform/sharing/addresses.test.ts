/*
 * Checks which addresses may be opened, how phone numbers are cleaned for dialling, and which
 * number a chat link carries.
 */
import { expect, test, vi } from 'vitest';
import { phoneDigits, webAddress } from './addresses';
import { openChat } from './links';

test.each([
  ['https://example.com/a?b=c', 'https://example.com/a?b=c'],
  [' http://example.com ', 'http://example.com/'],
  ['javascript:alert(1)', null],
  ['intent://x#Intent;end', null],
  ['file:///etc/hosts', null],
  ['//example.com', null],
  ['', null],
  [null, null],
])('%j may be opened as %j', (address, opened) => {
  expect(webAddress(address)).toBe(opened);
});

// Everything but digits and a leading plus is dropped, so pause signs and parameters never reach
// the dialler. Ten digits that begin with 9 get their 0 back, and a number without a digit from 1
// to 9 counts as none.
test.each([
  ['۰۲۱ ۸۸۱۲۳۴۵۶', '02188123456'],
  ['٠٩١٢-٣٤٥', '0912345'],
  ['+98 (912) 000', '+98912000'],
  ['\u202A+98 912 000\u202C', '+98912000'],
  ['0912;ext=1,,2?body=x', '091212'],
  [9121234567, '09121234567'],
  [0, null],
  ['-', null],
  [null, null],
])('%j is dialled as %j', (number, digits) => {
  expect(phoneDigits(number)).toBe(digits);
});

test.each([
  ['09125007400', '989125007400'],
  ['00989125007400', '989125007400'],
  ['+989125007400', '+989125007400'],
  ['989125007400', '989125007400'],
])('a chat with %s is opened with %s', async (number, found) => {
  const open = vi.fn();
  vi.stubGlobal('window', { open });
  await openChat(number);
  vi.unstubAllGlobals();
  // `get` decodes the parameter, and an unencoded plus would come back as a space, so this also
  // proves that it was encoded.
  expect(new URL(open.mock.lastCall![0]).searchParams.get('phone')).toBe(found);
});
