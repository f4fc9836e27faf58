/*
 * Describes the calls about agencies as rows for the fault tests: the account that signs in, the
 * steps to the screen, the presses that send the call and what proves that it worked. The `open`
 * steps are taken before the call is made to fail, the `send` steps set it off, and `done` is
 * checked after each fault and after the retry. A string has to equal a control's whole trimmed
 * name, while a pattern may fit a part of it, so a changed label breaks its row.
 */
import { changes } from '../../agency/form/actions';
import { createNavigateToStoreAgencyAction, createViewAgencyAction } from '../../agency/requests';
import type { Session } from '../../testing/session';
import { AGENT, BUYER, type Calls, isOn, MANAGER, OWNER, run, type Step } from './row';

const SUBMIT = 'ثبت آژانس';
const COOPERATE = 'درخواست همکاری';
const WAITING = 'در انتظار تایید';

const profile = run(createViewAgencyAction(1));
/**
 * Needs a loaded profile: with no agency in the store, reading a field of the result throws.
 */
const shown = ({ store }: Session) => store.getState().agency.view.agency!;
const name: Step = ['نام آژانس', 'یاس'];
/**
 * Both papers go in by dispatch, in one step. Each path is the field's own name, which keeps the
 * two apart.
 */
const papers = run(
  ...(['license', 'affiliate_card'] as const).map((to) => changes[to]({ path: to, mime: 'image/png' })),
);
const place = run(changes.location({ latitude: 35.79, longitude: 51.43 }), changes.address('کوچه یاس'));

export const agencies: Calls = {
  saves: {
    'registering an agency': {
      call: 'POST /api/agency',
      account: OWNER,
      open: [run(createNavigateToStoreAgencyAction()), name, place, papers],
      send: [SUBMIT],
      done: isOn('Home'),
      doneUnanswered: ({ store }) => store.getState().auth.user!.agent,
    },
    'changing it': {
      call: 'PUT /api/agency/1',
      account: MANAGER,
      open: [profile, 'ویرایش', name, papers],
      send: [SUBMIT],
      done: 'درباره یاس',
      readsOnlyId: true,
    },
    'uploading its papers': {
      call: /upload\/affiliate-card$/,
      account: MANAGER,
      open: [profile, 'ویرایش', papers],
      send: [SUBMIT],
      done: isOn('AgencyProfile'),
      readsNoAnswer: true,
    },
    'recommending it': {
      call: /^GET .*suggest$/,
      account: BUYER,
      open: [profile],
      send: [/^پیشنهاد می/],
      done: (app) => shown(app).is_suggested,
      readsNoAnswer: true,
    },
    'asking it to cooperate': {
      call: /^POST .*agency-cooperation$/,
      account: AGENT,
      open: [profile],
      send: [COOPERATE, 'بله'],
      done: WAITING,
      readsNoAnswer: true,
    },
  },
  reads: {
    'an agency': { call: 'GET /api/agency/1', account: BUYER, send: [profile], done: 'کد آژانس: 1' },
    'its agents': {
      call: /agent-cooperation$/,
      account: BUYER,
      open: [profile],
      send: ['مشاهده همه مشاورین'],
      done: 'مدیر آژانس',
    },
    'its homes': {
      call: /advertisement-cooperation\/index$/,
      account: BUYER,
      open: [profile],
      send: [/مشاهده همه آگهی ها/],
      done: /کد آگهی/,
    },
  },
};
