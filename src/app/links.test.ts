/*
 * Follows links through a real store with a test server behind it, and compares the screen reached
 * and the calls made, both for ordinary links and for pushes. A second test keeps the links that
 * Android hands over in step with `linkTargets`.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import config, { ownPages } from '../../app.config';
import { createNavigate } from '../core/navigation/actions';
import { tabNames } from '../core/navigation/routes';
import { eventually } from '../testing/eventually';
import { serve } from '../testing/fakeServer';
import { home as plainHome } from '../testing/homes';
import { handleOpenURL, linkTargets } from './links';
import { createStore } from './store';

afterEach(() => vi.unstubAllGlobals());

/** Follows a link from the messages screen. Returns the screens after it and the calls that it has made. */
async function follow(link: string, isFromPush = false) {
  const calls = serve({
    'GET /api/advertisement/125': { body: plainHome('sale', { id: 125 }) },
    'GET /api/agency/7': { body: { id: 7, name: 'یاس' } },
  });
  // Starting from the messages makes an ignored link visible: that screen is still on top, whereas
  // a link to the home tabs would have left it.
  const store = createStore();
  store.dispatch(createNavigate('Messages'));
  store.dispatch(handleOpenURL(link, isFromPush));
  await eventually(() => expect(store.getState().httpRequest.isFetching).toBe(false));
  const { routes } = store.getState().nav;
  const top = routes.at(-1)!;
  // A route with an index is the home screen, so its tab is named instead: a link to the requests
  // gives 'RequestComponent' and not 'Home'.
  return [top.index === undefined ? top.routeName : tabNames[top.index], ...calls.map(({ call }) => call)];
}

describe.each([
  ['a link', false],
  ['a push notification', true],
])('%s', (_, isFromPush) => {
  const nothing = ['Messages'];
  const home = ['Profile'];
  it.each<[string, string[], string[]]>([
    [
      'varno://host/fa/listing/125',
      ['AdvertisementProfile', 'GET /api/advertisement/125'],
      ['AdvertisementProfile', 'GET /api/advertisement/125'],
    ],
    [
      'https://host/fa/listing/125?from=mail#top',
      ['AdvertisementProfile', 'GET /api/advertisement/125'],
      ['AdvertisementProfile', 'GET /api/advertisement/125'],
    ],
    ['https://host/fa/listing/125%2Flike', nothing, nothing],
    [
      '/fa/listing/125?utm=https://a.b/c',
      ['AdvertisementProfile', 'GET /api/advertisement/125'],
      ['AdvertisementProfile', 'GET /api/advertisement/125'],
    ],
    ['https://host/fa/listing/0?x=a://h/fa/listing/125', nothing, nothing],
    ['https://host/fa/listing', nothing, nothing],
    ['https://host/fa/agency/7', ['AgencyProfile', 'GET /api/agency/7'], nothing],
    ['https://host/fa/agent/9', ['AgentProfile'], nothing],
    ['https://host/agency/7', ['AgencyProfile', 'GET /api/agency/7'], nothing],
    ['https://host/agent/9', ['AgentProfile'], nothing],
    ['https://host/fa/request', ['RequestComponent'], ['RequestComponent']],
    ['https://host/fa/add-listing', ['CreateAdvertisement'], nothing],
    ['https://host/fa/my-listings', ['MyAdvertisements'], nothing],
    ['https://host/fa/LISTING/125', nothing, nothing],
    ['https://host/fa/constructor', nothing, nothing],
    ['https://host', home, nothing],
    ['https://host/', nothing, nothing],
  ])('%s', async (link, fromLink, fromPush) => {
    expect(await follow(link, isFromPush)).toEqual(isFromPush ? fromPush : fromLink);
  });
});

it('asks Android for exactly the links that it can follow', () => {
  // The order counts too, so a new keyword needs the same place in both lists.
  expect(ownPages.map((page) => page.replace('/', ''))).toEqual(Object.keys(linkTargets));
  const [{ data }] = config().android.intentFilters;
  const isAskedFor = (path: string) => data.some(({ pathPrefix }) => path.startsWith(pathPrefix));
  // The links that the app shares.
  expect(['/fa/listing/125', '/agent/2', '/agency/1'].filter(isAskedFor)).toHaveLength(3);
  // Prefixes have to be longer than the bare keyword: '/agent' would also catch '/agents'.
  expect(['/', '/fa', '/fa/blog', '/agents'].filter(isAskedFor)).toEqual([]);
});
