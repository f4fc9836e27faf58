/*
 * Gives the fault tests the three saves with which an owner manages a home: moving it up, renewing
 * it and deleting it.
 */
import { advertisementShowRequest } from '../../advertisement/requests';
import { type Calls, isOn, OWNER, run } from './row';

/**
 * Spread first into each row, so the row's own keys would win over these two.
 */
const manage = (id: number) => ({ account: OWNER, open: [run(advertisementShowRequest(id))] });

export const homes: Calls = {
  saves: {
    'moving a home to the top': {
      ...manage(501),
      call: /update-laddered-at$/,
      send: ['6 بروزرسانی', 'بله'],
      done: /باقیمانده: 5$/,
    },
    'renewing it': {
      ...manage(506),
      call: /renew$/,
      send: ['تمدید آکهی', 'بله'],
      done: 'تائید شده',
    },
    'deleting it': {
      ...manage(501),
      call: 'DELETE /api/advertisement/501',
      send: ['حذف آگهی', 'بله'],
      done: isOn('Home'),
      readsNoAnswer: true,
    },
  },
};
