/*
 * Gives the fault tests their reads for the search tab: homes on the map, homes and agents in
 * another order, and agencies. The map is moved by calling the handler in its captured props,
 * since no real map is rendered.
 */
import { createNavigate } from '../../core/navigation/actions';
import { map } from './page';
import { BUYER, type Calls, run, type Step } from './row';

const near = { latitude: 35.791959, longitude: 51.430688, latitudeDelta: 0.04, longitudeDelta: 0.026 };
/**
 * Looks up the handler when the step is taken, so it calls that of the latest render, or does
 * nothing if there is none.
 */
const moveMap: Step = () => map.props.onRegionChangeComplete?.(near);
const found = ['جستجو', moveMap];
const lists = [...found, run(createNavigate('SelectAgentAgencyTab'))];

export const first: Calls = {
  reads: {
    'the homes on the map': {
      call: /map-filter$/,
      account: BUYER,
      open: ['جستجو'],
      send: [moveMap],
      again: [/تلاش مجدد/],
      done: /^نمایش \d+ از/,
    },
    'the homes in another order': {
      call: 'POST /api/advertisement/filter',
      account: BUYER,
      open: [...found, 'فهرست', /مرتب سازی/],
      send: [/جدیدترین/],
      done: ({ store }) => store.getState().advertisement.view.answeredSearch?.order !== 'our_suggestion',
    },
    'the agents in another order': {
      call: /agent\/filter$/,
      account: BUYER,
      open: [...lists, 'مرتب سازی'],
      send: ['بیشترین توصیه شده'],
      done: ({ store }) => !store.getState().r.agent.view.has_failed,
    },
    'the agencies': { call: /agency\/filter$/, account: BUYER, open: lists, send: ['آژانس ها'], done: /در وارنو/ },
  },
};
