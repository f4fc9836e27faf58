import { phoneDigits } from '../platform/sharing/addresses';
import { callNumber, openChat, sendMessage } from '../platform/sharing/links';
import { format } from './format';
import { showModal } from './store/message';
import type { Thunk } from './store/store';

/** By a normal call, a chat or a message. */
const ways = { normal: callNumber, whatsapp: openChat, message: sendMessage };
export type Way = keyof typeof ways;

// The left-to-right mark keeps a leading plus sign before the number in the Persian text.
const NO_PROGRAM = 'این دستگاه برنامه ای برای این کار ندارد.\nشماره تماس: \u200e{0}';
const NO_NUMBER = 'شماره تماسی ثبت نشده است.';

/** Calls or writes to a number. If no program opens for this, a message shows the number. */
export const contactBy =
  (way: Way, number: string | null | undefined): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (await ways[way](number)) return;
    const digits = phoneDigits(number);
    dispatch(showModal({ text: digits ? format(NO_PROGRAM, digits) : NO_NUMBER }));
  };
