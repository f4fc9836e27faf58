/*
 * Holds the rows for agents' profiles, reviews, recommendations and cooperation. Most of them
 * share the step that opens the profile of agent 2, and some go on from there to the reviews. Some
 * texts serve twice, as the control that one row presses and as the proof that another has
 * succeeded, so changing one affects both. Checks that are functions read the store, where the
 * agent is present only after the profile has loaded.
 */
import { createSetSelectedRegionsMaster } from '../../agent/form/actions';
import { AgentFormDictionary as texts } from '../../agent/form/dictionary';
import { createViewAgentProfileAction } from '../../agent/requests';
import { createNavigate } from '../../core/navigation/actions';
import { defaultRegion } from '../../reference/places/region';
import type { Session } from '../../testing/session';
import { AGENT, BUYER, type Calls, isOn, MANAGER, NEXT, OWNER, run, type Step } from './row';

const RECOMMEND = /^پیشنهاد می/;
const REVIEW = /به من در .+ کمک کرد/;
const ALL_REVIEWS = /مشاهده همه نظرات/;
const REVIEW_MENU = 'گزینه های نظر';
const SEND_REVIEW = 'ثبت نهایی نظر';
const COOPERATE = 'درخواست همکاری';
/**
 * The cooperation button shows this once a request is pending. Asking ends with this text and
 * taking it back presses it, after which `COOPERATE` has to return.
 */
const WAITING = 'در انتظار تایید';

const profile = run(createViewAgentProfileAction({ id: 2 }));
const shown = ({ store }: Session) => store.getState().agent.view.agent!;
const biography: Step = [texts.about_me, 'سلام'];
/**
 * Starts with a press instead of a dispatch, since the steps begin on the profile tab.
 */
const ownForm = ['ویرایش', 'ویرایش مشخصات شغلی', biography];
const ownReview = [profile, ALL_REVIEWS, /^سارا رضایی/];

export const agents: Calls = {
  saves: {
    'becoming an agent': {
      call: 'POST /api/user/agent',
      account: OWNER,
      open: [run(createNavigate('CreateAgentForm')), biography, run(createSetSelectedRegionsMaster([defaultRegion]))],
      send: [texts.submit, 'متوجه شدم', 'بله'],
      done: isOn('Home'),
      doneUnanswered: ({ store }) => store.getState().auth.user!.agent,
      readsOnlyId: true,
    },
    "changing one's profile": {
      call: 'PUT /api/user/agent/1',
      account: AGENT,
      open: ownForm,
      send: [texts.submit],
      done: isOn('Home'),
      readsNoAnswer: true,
    },
    'writing a review': {
      call: 'POST /api/user/agent/2/review',
      account: OWNER,
      outlivesSignIn: true,
      open: [profile, /افزودن نظر/, NEXT, NEXT, 'فروش', NEXT, [/./, 'عالی']],
      send: [SEND_REVIEW],
      done: 'نظر شما با موفقیت ثبت شد',
      // A count works as a check: no review gives 0, which fails, and a saved one gives 1. The
      // list must therefore be up to date even though the answer was lost.
      doneUnanswered: (app) => shown(app).my_reviews!.length,
      readsNoAnswer: true,
    },
    'changing it': {
      call: /^PUT .*review/,
      account: BUYER,
      outlivesSignIn: true,
      open: [...ownReview, REVIEW_MENU, 'ویرایش نظر', NEXT, NEXT, [/./, 'بهتر شد']],
      send: [SEND_REVIEW],
      done: /با موفقیت/,
      readsOnlyId: true,
    },
    'deleting it': {
      call: /^DELETE .*review/,
      account: BUYER,
      open: [profile, ALL_REVIEWS],
      send: [REVIEW_MENU, 'حذف نظر'],
      // The buyer has a review at the start, so this is false until the deletion empties the list.
      done: (app) => !shown(app).my_reviews!.length,
      readsNoAnswer: true,
    },
    'recommending an agent': {
      call: /^GET .*suggest$/,
      account: OWNER,
      open: [profile],
      send: [RECOMMEND],
      done: (app) => shown(app).is_suggested,
      readsNoAnswer: true,
    },
    'asking an agent to cooperate': {
      call: /^POST .*agent-cooperation$/,
      account: MANAGER,
      open: [profile],
      send: [COOPERATE, 'بله'],
      done: WAITING,
      readsNoAnswer: true,
    },
    'taking that back': {
      call: /^DELETE .*agent-cooperation/,
      account: MANAGER,
      open: [profile, COOPERATE, 'بله'],
      send: [WAITING, 'بله'],
      done: COOPERATE,
      readsNoAnswer: true,
    },
  },
  reads: {
    'an agent': { call: 'GET /api/user/agent/2', account: BUYER, send: [profile], done: 'کد مشاور: 2' },
    'their homes': { call: /advertisement-cooperation$/, account: BUYER, send: [profile], done: /کد آگهی/ },
    'their reviews': { call: /review$/, account: BUYER, open: [profile], send: [ALL_REVIEWS], done: REVIEW },
    'one review': { call: /review\/\d+$/, account: BUYER, open: [profile], send: [REVIEW], done: 'دانش حقوقی' },
  },
};
