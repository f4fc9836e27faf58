import type { Phone } from './phone';
import { MARKETPLACE } from './setup';

/** Signs a guest in, and leads them to the last step of a review of the first agent, with this text typed. */
export async function writeReview(phone: Phone, text: string) {
  await phone.signIn(3);
  await phone.restart(`${MARKETPLACE}/fa/agent/1`);
  await phone.press('افزودن نظر جدید');
  await phone.press('ثبت و ادامه');
  await phone.press('خرید', 'radio');
  await phone.press('ثبت و ادامه');
  await phone.type(/^جزئیات تجربه/, text);
}
