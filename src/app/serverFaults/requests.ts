/*
 * Holds the rows for requests: making, changing, pausing and deleting them, liking what they
 * match, and reading them as a buyer or as an agent. Some steps press through the tab as a user
 * would, others fill the form or jump to one of its screens by dispatch. Success is read from the
 * screen's texts, from the store or from the checked state of a control.
 */
import { createNavigate } from '../../core/navigation/actions';
import * as form from '../../request/form/actions';
import type { Session } from '../../testing/session';
import { AGENT, BUYER, type Calls, isOn, OWNER, run } from './row';

/**
 * The comma part is optional, so the tab is found with or without it, while the anchors keep out
 * other controls whose names only begin with the word.
 */
const TAB = /^درخواست(، تازه)?$/;
const MENU = 'گزینه های درخواست';
const RESULTS = /مشاهده نتایج/;
const MATCH_TYPE = /در محله های دیگر/;
const LIKE = 'می پسندم';
const FIRST_CARD = /^1\/\d+$/;
/**
 * Serves two rows. The end anchor keeps out longer addresses that go on after the number.
 */
const ONE_REQUEST = /^GET \/api\/request\/\d+$/;

/**
 * Chosen by dispatch, so the row can jump to `RequestSeventhStep` with these already set.
 */
const wishes = run(
  form.createChangeRequestTypeIdAction(1),
  form.createChangeEstateTypeIdAction([1]),
  form.changeSelectedRegions([812]),
);
const regionStep = run(createNavigate('RequestFifthStep'));
const view = ({ store }: Session) => store.getState().request.view;
/**
 * The buyer's list has to start with five requests: deleting one leaves 4, and after a failed call
 * this must still be false.
 */
const isOneGone = (app: Session) => view(app).requests.data.length === 4;
/**
 * The label alone proves nothing, since the button bears it before the press too. `aria-checked`
 * tells the difference.
 */
const isLiked = () => document.querySelector(`[aria-label="${LIKE}"][aria-checked=true]`);

export const requests: Calls = {
  saves: {
    'making a request': {
      call: 'POST /api/request',
      account: OWNER,
      open: [TAB, wishes, run(createNavigate('RequestSeventhStep'))],
      send: ['ثبت نهایی درخواست'],
      done: RESULTS,
      // Both the user's flag and the list must know of the request: a set flag with an empty list
      // gives 0, which fails.
      doneUnanswered: (app) => app.store.getState().auth.user!.has_request && view(app).requests.data.length,
      outlivesSignIn: true,
      readsNoAnswer: true,
    },
    'changing it': {
      call: /^PUT \/api\/request\/\d+$/,
      account: BUYER,
      open: [TAB, MENU, 'ویرایش اطلاعات درخواست'],
      send: [/^ثبت/],
      done: isOn('Home'),
      outlivesSignIn: true,
      readsNoAnswer: true,
    },
    'pausing it': {
      call: /\/pause$/,
      account: BUYER,
      open: [TAB],
      send: ['توقف درخواست'],
      done: (app) => view(app).requests.data[0].paused_at,
    },
    'resuming it': {
      call: /un-pause$/,
      account: BUYER,
      open: [TAB, 'توقف درخواست'],
      send: ['فعال سازی مجدد'],
      // The pause sent while opening ends in `/pause`, which this row's pattern doesn't fit, so
      // only the resuming counts.
      done: (app) => !view(app).requests.data[0].paused_at,
      readsOnlyId: true,
    },
    'deleting it': {
      call: /^DELETE \/api\/request/,
      account: BUYER,
      open: [TAB],
      send: [MENU, 'حذف درخواست', 'بله'],
      done: isOneGone,
      doneUnanswered: isOneGone,
      readsNoAnswer: true,
    },
    'liking a matched home': {
      call: /^PUT .*advertisements/,
      account: BUYER,
      open: [TAB, RESULTS, MATCH_TYPE],
      send: [LIKE],
      done: isLiked,
      readsNoAnswer: true,
    },
    "an agent's liking a request": {
      call: /request\/\d+\/like$/,
      account: AGENT,
      open: [TAB],
      send: [LIKE],
      done: isLiked,
      readsNoAnswer: true,
    },
  },
  reads: {
    'the neighbourhoods on the map': {
      call: /find-by-polygon$/,
      account: OWNER,
      send: [regionStep],
      again: [/تلاش مجدد/],
      done: /^\d+ محله/,
      outlivesSignIn: true,
    },
    'the neighbourhoods in the list': {
      call: 'GET /api/region',
      account: OWNER,
      open: [regionStep],
      send: ['جستجو در لیست'],
      done: /\(تهران\)/,
      outlivesSignIn: true,
    },
    "the user's requests": { call: 'GET /api/request', account: BUYER, send: [TAB], done: RESULTS },
    'the statistics': { call: ONE_REQUEST, account: BUYER, open: [TAB], send: [RESULTS], done: MATCH_TYPE },
    'the matched homes': {
      call: /advertisements\/TYPE_/,
      account: BUYER,
      open: [TAB, RESULTS],
      send: [MATCH_TYPE],
      done: FIRST_CARD,
    },
    'the agents who have seen a request': {
      call: /\/agents$/,
      account: BUYER,
      send: [run(createNavigate('AgentsList', { requestId: 1 }))],
      done: /^\(\d+ نظر\)$/,
    },
    "one of the user's requests": {
      call: ONE_REQUEST,
      account: BUYER,
      open: [TAB, MENU],
      send: ['مشاهده درخواست'],
      done: 'محله های درخواستی',
    },
    "an agent's requests": { call: /agent\/\d+\/request$/, account: AGENT, send: [TAB], done: FIRST_CARD },
    "one of an agent's requests": {
      call: /agent\/\d+\/request\/\d+$/,
      account: AGENT,
      open: [TAB],
      send: [/مشاهده درخواست/],
      done: 'محله های درخواستی',
    },
  },
};
