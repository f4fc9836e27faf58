// @vitest-environment node
import { describe, expect, it } from 'vitest';
import type { AdvertisementItem } from '../src/advertisement/types';
import { EstateTypePropertyCatalogue } from '../src/reference/estates/estateTypeProperties';
import { eventually } from '../src/testing/eventually';
import { minutes } from './dates';
import { demoAccounts } from './seed/demo';
import type { StoredAdvertisement } from './state';
import { openMarketplace } from './testing';

const { app, state, call, askForToken, signIn, lastCode } = openMarketplace();

describe('who may call', () => {
  it.each([
    ['no token', 'GET', '/api/version/android', null, 401],
    ['an unknown token', 'GET', '/api/version/android', 'nonsense', 401],
    ['a guest', 'GET', '/api/version/android', undefined, 200],
    ['a guest where a user is needed', 'GET', '/api/user', undefined, 401],
    ['a guest who likes', 'GET', '/api/advertisement/1001/like', undefined, 401],
    ['an unknown address', 'GET', '/api/nothing', undefined, 404],
    ['an id that is no number', 'GET', '/api/advertisement/1001x', undefined, 404],
    ["somebody else's draft", 'GET', '/api/advertisement/507', undefined, 404],
  ])('%s', async (_, method, path, token, status) => {
    const answer = await call(method, path, undefined, token);
    expect(answer.status).toBe(status);
    expect(answer.headers.get('Cache-Control')).toBe('no-store');
    if (status !== 200) expect(answer.body.message).toMatch(/[آ-ی]/);
  });

  it('answers pages of other origins, refusals included', async () => {
    const headers = { Origin: 'http://localhost:8082', 'Access-Control-Request-Headers': 'authorization' };
    const before = await app.request('http://local/api/user', { method: 'OPTIONS', headers });
    expect(before.headers.get('Access-Control-Allow-Headers')).toBe('authorization');
    expect((await call('GET', '/api/user')).headers.get('Access-Control-Allow-Origin')).toBe('*');
  });
});

describe('odd calls', () => {
  const corners = ['51.4,35.7', '51.5,35.8', '51.4,35.8', '51.5,35.7'].map((place) => place.split(','));
  const crossing = { type: 'polygon', coordinates: [corners] };
  const point = { type: 'Point', coordinates: corners[0] };
  it.each([
    ['an order that is none', 'POST', '/api/advertisement/filter?order=constructor', {}, 200],
    ['the same for agents', 'POST', '/api/user/agent/filter?order=toString', [], 200],
    ['a page beyond all numbers', 'GET', '/api/region?page=1e308&window_size=1e308', undefined, 200],
    [
      'values of the wrong kind',
      'POST',
      '/api/advertisement/filter',
      { shape: crossing, area: 'x', properties: 5 },
      200,
    ],
    ['an id beyond all numbers', 'GET', `/api/agency/${'9'.repeat(400)}`, undefined, 404],
    [
      'a walk without an end',
      'POST',
      '/api/walkscore/get-walkscore-polygons',
      { point, type: 'WALK', time: 1e308 },
      422,
    ],
    ['a day that no calendar has', 'PUT', '/api/user/2', { date_of_birth: '1990-02-31' }, 422],
  ])('%s', async (_, method, path, body, status) => {
    const ask = await signIn(2);
    expect((await ask(method, path, body)).status).toBe(status);
  });
});

describe('every demo account', () => {
  it.each(demoAccounts.filter(({ password }) => password).map(({ role }, index) => [role, index + 2]))(
    '%s reads their things',
    async (_, number) => {
      const ask = await signIn(number);
      const { body: user } = await ask('GET', '/api/user');
      const paths = [
        '/api/user/alert',
        '/api/advertisement',
        '/api/request',
        '/api/user/invoice',
        '/api/user/transaction',
      ];
      if (user.agent) paths.push(`/api/user/agent/${user.agent.id}`, `/api/user/agent/${user.agent.id}/request`);
      for (const agency of user.agent?.manage_agencies ?? []) paths.push(`/api/agency/${agency.id}`);
      for (const path of paths) expect([path, (await ask('GET', path)).status]).toEqual([path, 200]);
    },
  );
});

describe('codes and passwords', () => {
  it('signs up: a code works once, for the number that it was sent to', async () => {
    const person = { first_name: 'نیما', surname: 'پارسا', phone_number: '09121112233' };
    expect((await call('POST', '/api/user', person)).body).toEqual(person);
    const token = lastCode();
    const wrong = await call('POST', '/api/user/verification/verify', { ...person, token: '00000' });
    expect(wrong.body.errors).toHaveProperty('token');

    const good = { phone_number: '+989121112233', token };
    const { body } = await call('POST', '/api/user/verification/verify', good);
    expect((await call('GET', '/api/user', undefined, body.access_token)).body.first_name).toBe('نیما');
    expect((await call('POST', '/api/user/verification/verify', good)).status).toBe(422);
    expect((await call('POST', '/api/user', person)).body.errors).toHaveProperty('phone_number');
  });

  it('signs in by code and out again', async () => {
    await call('POST', '/api/user/one-time-password', { phone_number: '09120000001' });
    const { body } = await askForToken('09120000001', lastCode(), 'phone_token');
    expect((await call('DELETE', '/api/user/logout', undefined, body.access_token)).status).toBe(200);
    expect((await call('GET', '/api/user', undefined, body.access_token)).status).toBe(401);
  });

  it.each([
    ['a wrong password', '09120000002', 'varno124', 'phone_password'],
    ['a code as the password', '09120000002', '12345', 'phone_password'],
    ['no password on either side', '09120000001', '', 'phone_password'],
    ['an unknown way', '09120000002', 'varno123', 'password'],
  ])('refuses %s', async (_, username, password, grant) => {
    const { status, body } = await askForToken(username, password, grant);
    expect([status, body.error]).toEqual([401, 'invalid_credentials']);
  });

  it('lets nobody try codes for long, nor use old ones', async () => {
    let now = new Date();
    const other = openMarketplace({ now: () => now });
    const phone = '09120000002';
    await other.call('POST', '/api/user/one-time-password', { phone_number: phone });
    for (let count = 0; count < 5; count++) await other.askForToken(phone, 'wrong', 'phone_token');
    expect((await other.askForToken(phone, other.lastCode(), 'phone_token')).status).toBe(401);

    await other.call('POST', '/api/user/one-time-password', { phone_number: phone });
    now = new Date(now.getTime() + minutes(11));
    expect((await other.askForToken(phone, other.lastCode(), 'phone_token')).status).toBe(401);
  });

  it('sets a new e-mail for the one who asked, once its code comes back', async () => {
    const [owner, other] = [await signIn(3), await signIn(4)];
    const taken = await owner('POST', '/api/user/change-credential/email/change', { new_email: 'DEMO4@varno.example' });
    expect(taken.body.errors).toHaveProperty('new_email');

    const sent = { new_email: 'hamid@varno.example', navigation_key: 'id-4' };
    expect((await owner('POST', '/api/user/change-credential/email/change', sent)).body).toEqual(sent);
    const back = { token: lastCode(), _email: 'hamid@varno.example' };
    expect((await other('POST', '/api/user/change-credential/email/verify', back)).status).toBe(422);
    expect((await owner('POST', '/api/user/change-credential/email/verify', back)).status).toBe(200);
    expect((await owner('GET', '/api/user')).body.email).toBe('hamid@varno.example');
  });
});

describe('the data to try the app with', () => {
  it.each<[string, (advertisement: StoredAdvertisement) => unknown]>([
    ['without a price', ({ sale }) => sale && sale.total_price === null],
    ['for one of the two rent fees', ({ rent }) => rent && (rent.rent_fee === null) !== (rent.mortgage_fee === null)],
    ['without pictures', ({ estate }) => estate.files.length === 0],
    ['without a place', ({ estate }) => estate.location === null],
    ['without features', ({ estate }) => estate.properties.length === 0],
    ['with a banner', ({ banner }) => banner],
    ['with nobody to call', ({ shows_owner, cooperations }) => !shows_owner && cooperations.length === 0],
  ])('holds homes %s, and others', (_, is) => {
    const all = [...state.advertisements.values()];
    const count = all.filter(is).length;
    expect(count).toBeGreaterThan(10);
    expect(count).toBeLessThan(all.length / 2);
  });

  it('keeps its values when a field is added, which draws its own from a chanceOf', () => {
    const lastHomes = [6200, 513].map((id) => state.advertisements.get(id)!);
    expect(lastHomes.map(({ visits }) => visits.searched_count)).toEqual([135, 5830]);
  });

  it('gives no estate a feature that its type cannot have', () => {
    const offered = new Map(
      EstateTypePropertyCatalogue.map(({ id, properties }) => [id, properties.map(({ title }) => title)]),
    );
    const wrong = [...state.advertisements.values()].flatMap(({ estate }) =>
      estate.properties.filter(({ title }) => !offered.get(estate.estate_type.id)!.includes(title)),
    );
    expect(wrong).toEqual([]);
  });
});

const around = {
  type: 'polygon',
  coordinates: [
    [
      [51.42, 35.78],
      [51.445, 35.78],
      [51.445, 35.802],
      [51.42, 35.802],
    ],
  ],
};

describe('the search for homes', () => {
  const search = async (filter: object, query = '') => {
    const { body } = await call('POST', `/api/advertisement/filter?window_size=1000${query}`, filter);
    return body as { data: AdvertisementItem[]; total: number };
  };

  it.each<[string, object, (item: AdvertisementItem) => unknown]>([
    ['types', { advertisement_type_ids: [1, 3] }, (item) => [1, 3].includes(item.advertisement_type.id)],
    ['estate types', { estate_type_ids: [2] }, ({ estate }) => estate.estate_type.title === 'vila'],
    ['five bedrooms or more', { set_bedrooms: [5] }, ({ estate }) => estate.residential!.number_of_bedrooms! >= 5],
    ['numbers as texts', { area: { min: '100', max: 120 } }, ({ estate }) => estate.area >= 100 && estate.area <= 120],
    ['new homes', { building_age: { min: null, max: 0 } }, ({ estate }) => estate.building_age === 0],
    [
      'a price',
      { total_price: { min: null, max: 9e9 } },
      ({ sale, presale }) => (sale ?? presale)!.total_price! <= 9e9,
    ],
    ['a deposit', { mortgage_fee: { min: 5e8, max: 1e9 } }, ({ rent }) => rent!.mortgage_fee! <= 1e9],
    ['pictures', { has_picture: true, shape: around }, ({ estate }) => estate.main_picture],
    ['a city', { region_ids: [457] }, ({ estate }) => estate.region!.parent_id === 457],
  ])('by %s', async (_, filter, holds) => {
    const { data, total } = await search(filter);
    expect(total).toBeGreaterThan(0);
    expect(data.filter((item) => !holds(item))).toEqual([]);
  });

  it.each(['rent_fee', 'mortgage_fee'] as const)('takes a rental without a %s as one for 0', async (fee) => {
    const rentals = [...state.advertisements.values()].filter(({ rent, status }) => rent && status === 'LIVE');
    for (const max of [0, 5e7]) {
      const { data, total } = await search({ [fee]: { min: null, max } });
      expect(total).toBe(rentals.filter(({ rent }) => (rent![fee] ?? 0) <= max).length);
      expect(data.filter(({ rent }) => !rent || (rent[fee] ?? 0) > max)).toEqual([]);
    }
  });

  it('takes null, false, empty and too small as no condition', async () => {
    const all = await search({});
    const line = {
      type: 'Polygon',
      coordinates: [
        [
          [51, 35],
          [52, 36],
          [51, 35],
        ],
      ],
    };
    const none = {
      region_ids: [],
      area: { min: null, max: null },
      is_special: false,
      keywords: '',
      has_loan: null,
      shape: line,
    };
    const both = { is_created_by_owner: false, is_created_by_agent: false };
    expect((await search({ ...none, ...both })).total).toBe(all.total);
    const [owners, agents] = [await search({ is_created_by_owner: true }), await search({ is_created_by_agent: true })];
    expect(owners.total + agents.total).toBe(all.total);
  });

  it('wants every feature, but any of the building types', async () => {
    const towers = (await search({ properties: ['building_type_tower'] })).total;
    const complexes = (await search({ properties: ['building_type_complex'] })).total;
    expect((await search({ properties: ['building_type_tower', 'building_type_complex'] })).total).toBe(
      towers + complexes,
    );
    const pools = (await search({ properties: ['luxury_amenity_pool'] })).total;
    expect((await search({ properties: ['luxury_amenity_pool', 'luxury_amenity_sauna'] })).total).toBeLessThan(pools);
  });

  it.each(['asc', 'desc'])('sorts by price, %s, with agreed prices last', async (direction) => {
    const { data } = await search({ advertisement_type_ids: [1] }, `&order=price&direction=${direction}`);
    const prices = data.map(({ sale }) => sale!.total_price);
    const known = prices.filter((price) => price !== null);
    expect(prices.slice(0, known.length)).toEqual(known.sort((a, b) => (direction === 'asc' ? a - b : b - a)));
  });

  it('puts no row on two pages, and a banner outside every count', async () => {
    const pages = await Promise.all(
      [1, 2, 3, 999].map((page) =>
        call('POST', `/api/advertisement/filter?with_banner=1&page=${page}`, { shape: around }),
      ),
    );
    const [first, second, third, beyond] = pages.map(({ body }) => body);
    const rows = [first, second, third].flatMap(({ data }) => data).filter(({ id }) => id);
    expect(new Set(rows.map(({ id }) => id)).size).toBe(60);
    expect([first.data.length, first.from, first.to, second.from]).toEqual([21, 1, 20, 21]);
    expect(beyond).toMatchObject({ data: [], from: null, to: null, next_page_url: null, current_page: 999 });
  });

  it('tells others than its owner neither the place nor the address of a home that hides them', async () => {
    const ask = await signIn(3);
    const home = state.advertisements.get(501)!;
    const address = 'کوچه یاسمن زرد';
    const found = async (is_location_visible: boolean) => {
      await ask('PUT', '/api/advertisement/501', { is_location_visible, estate: { address } });
      const answers = [await call('GET', '/api/advertisement/501'), await ask('GET', '/api/advertisement/501')];
      const places = answers.map(({ body: { estate } }) => [estate.location, estate.address]);
      return [...places, (await search({ keywords: address })).total];
    };
    const known = [home.estate.location, address];
    expect(await found(true)).toEqual([known, known, 1]);
    expect(await found(false)).toEqual([[home.public_location, null], known, 0]);
    expect(home.public_location).not.toEqual(home.estate.location);
  });
});

describe('an owner', () => {
  const wanted = {
    advertisement_type_id: 1,
    status: 'REVIEW',
    is_location_visible: true,
    description: 'آپارتمان نوساز',
    sale: { total_price: '21000000000', has_loan: false },
    estate: {
      estate_type_id: 1,
      application_ids: [1],
      location: { type: 'Point', coordinates: [51.430688, 35.791959] },
      area: 120,
      residential: { number_of_bedrooms: 2 },
      properties: { special_amenity_parking: { number: 1 }, luxury_amenity_lobby: {} },
    },
  };

  const presaleOfLand = {
    advertisement_type_id: 3,
    presale: wanted.sale,
    estate: { ...wanted.estate, estate_type_id: 6 },
  };

  it('publishes a home with pictures, and others find it', async () => {
    const ask = await signIn(3);
    const { body: created } = await ask('POST', '/api/advertisement', wanted);
    expect(created).toMatchObject({ status: 'REVIEW', sale: { total_price: 21e9 }, estate: { region: { id: 812 } } });

    const form = new FormData();
    const png = Buffer.from('iVBORw0KGgo=', 'base64');
    form.append('images[1]', new File([png], 'a.png'));
    form.append('images[2]', new File([png], 'b.png'));
    const path = `/api/estate/${created.estate.id}/file`;
    const files = (await ask('POST', `${path}/attach`, form)).body.latest_attached_files;
    expect((await call('GET', `/img/800/${files[0].path}`, undefined, null)).status).toBe(200);
    const images = [
      { id: files[1].id, sequence: 0 },
      { id: files[0].id, sequence: 1 },
    ];
    await ask('PUT', `${path}/update-sequence`, { images });

    await eventually(async () => expect((await call('GET', `/api/advertisement/${created.id}`)).status).toBe(200));
    const { body: live } = await call('GET', `/api/advertisement/${created.id}`);
    expect(live.estate.main_picture).toEqual(files[1]);
    expect(live.statistics).toBeNull();
    expect((await ask('GET', '/api/user/alert')).body.data[0].alertable).toEqual({ id: created.id });

    const changed = await ask('PUT', `/api/advertisement/${created.id}`, {
      sale: { total_price: null },
      estate: { area: 118 },
    });
    expect(changed.body).toMatchObject({
      description: 'آپارتمان نوساز',
      sale: { total_price: null, has_loan: false },
      estate: { area: 118, properties: [{ title: 'special_amenity_parking' }, { title: 'luxury_amenity_lobby' }] },
    });
  });

  it.each([
    ['a home of somebody else', 3, 'DELETE', '/api/advertisement/1001', {}, 404],
    ['one free home too many', 4, 'POST', '/api/advertisement', wanted, 403],
    ['a home of nothing but a kind', 3, 'POST', '/api/advertisement', { advertisement_type_id: 1 }, 422],
    ['a sale without a price', 3, 'POST', '/api/advertisement', { ...wanted, sale: {} }, 422],
    ['a negative price', 3, 'POST', '/api/advertisement', { ...wanted, sale: { total_price: -1 } }, 422],
    ['a negative charge in an edit', 3, 'PUT', '/api/advertisement/501', { sale: { charge: '-5' } }, 422],
    ['a presale of land', 3, 'POST', '/api/advertisement', presaleOfLand, 422],
    ['a move to the top without credits', 3, 'PUT', '/api/advertisement/502/update-laddered-at', {}, 422],
    ['a move to the top of an expired home', 3, 'PUT', '/api/advertisement/506/update-laddered-at', {}, 422],
    ['a report without a reason', 3, 'POST', '/api/advertisement/1001/report', { message: 'x' }, 422],
    ['a text as a picture', 3, 'POST', '/api/user/display-picture', {}, 422],
  ])('is refused %s', async (_, account, method, path, body, status) => {
    const ask = await signIn(account);
    expect((await ask(method, path, body)).status).toBe(status);
  });

  it('has a rejected home reviewed again by editing it', async () => {
    const ask = await signIn(3);
    const { body: own } = await ask('GET', '/api/advertisement');
    const path = `/api/advertisement/${own.data.find(({ status }: { status: string }) => status === 'DISAPPROVE').id}`;
    expect((await ask('PUT', path, { description: 'اصلاح شد' })).body.status).toBe('REVIEW');
    await eventually(async () =>
      expect((await ask('GET', path)).body).toMatchObject({ status: 'LIVE', admin_message: null }),
    );
  });

  it('has a home that was rejected for its pictures reviewed again once they change, and a live one left live', async () => {
    const { state, signIn } = openMarketplace();
    const ask = await signIn(3);
    const [rejected, live] = [505, 503].map((id) => state.advertisements.get(id)!);
    const attach = ({ estate }: typeof live) => {
      const form = new FormData();
      form.append('images[1]', new Blob([new Uint8Array([0xff, 0xd8])]), 'a.jpg');
      return ask('POST', `/api/estate/${estate.id}/file/attach`, form);
    };
    await ask('POST', `/api/estate/${rejected.estate.id}/file/remove`, { images: [] });
    expect(rejected.status).toBe('DISAPPROVE');
    expect([(await attach(live)).status, live.status]).toEqual([200, 'LIVE']);
    await attach(rejected);
    await eventually(() => expect(rejected).toMatchObject({ status: 'LIVE', admin_message: null }));
  });

  it('moves a home to the top and renews an expired one', async () => {
    const ask = await signIn(3);
    const { body } = await ask('PUT', '/api/advertisement/501/update-laddered-at');
    expect(body.update_credits).toBe(5);
    expect((await ask('POST', '/api/advertisement/506/renew')).body.status).toBe('LIVE');
  });
});

describe('buyers and agents', () => {
  it('repeated likes count once', async () => {
    const ask = await signIn(2);
    const before = (await ask('GET', '/api/advertisement/1002')).body.liked_count;
    for (let count = 0; count < 2; count++) await ask('GET', '/api/advertisement/1002/like');
    expect((await ask('GET', '/api/advertisement/1002')).body).toMatchObject({
      is_liked: true,
      liked_count: before + 1,
    });
  });

  it('a request finds homes of every kind of match, shown up to its limit', async () => {
    const ask = await signIn(2);
    const { body } = await ask('GET', '/api/request/1');
    const types = body.statistics.map(({ type }: { type: string }) => type);
    expect(types).toEqual(expect.arrayContaining(['TYPE_EXACT_MATCH', 'TYPE_GIVE_UP_LUXURIES', 'TYPE_EXACT_PRICE']));
    expect(types).toEqual(expect.arrayContaining(['TYPE_HIGHER_PRICE', 'TYPE_EXCLUDE_PRICE', 'TYPE_SYNONYMS']));
    expect(types).toEqual(expect.arrayContaining(['TYPE_FURTHER_MATCH', 'TYPE_OTHER_REGIONS']));
    const cut = (await ask('GET', '/api/request/1/advertisements/TYPE_GIVE_UP_LUXURIES')).body;
    expect(cut.data).toHaveLength(5);
    expect(cut.total).toBeGreaterThanOrEqual(12);
  });

  type Fits = (home: StoredAdvertisement) => unknown;
  it.each<[string, object, Fits]>([
    [
      'PURCHASE',
      { floor_number_set: [2, 5] },
      ({ estate }) => ![-1, 0, 1, 3, 4].includes(estate.residential!.floor_number!),
    ],
    ['PURCHASE', { number_of_units_per_floor: 3 }, ({ estate }) => estate.residential!.number_of_units_per_floor! >= 3],
    ['PURCHASE', { has_loan: true, is_furnished: false }, ({ sale }) => sale!.has_loan],
    ['PURCHASE', { is_swappable: true }, ({ sale }) => sale!.is_swappable],
    ['PURCHASE', { document_type_ids: [1] }, ({ estate }) => estate.document_type?.id === 1],
    ['RENT', { is_furnished: true }, ({ rent }) => rent!.is_furnished],
    ['RENT', { is_convertible_to_rent: true }, ({ rent }) => rent!.is_convertible_to_rent],
    ['RENT', { is_convertible_to_mortgage: true }, ({ rent }) => rent!.is_convertible_to_mortgage],
    ['PURCHASE', { estate_type_ids: [4], is_goodwill: true }, ({ estate }) => estate.commercial!.is_goodwill],
    ['PURCHASE', { estate_type_ids: [4], is_ownership: true }, ({ estate }) => estate.commercial!.is_ownership],
    [
      'RENT',
      { estate_type_ids: [11], number_of_beds_set: [2] },
      ({ estate }) => ![1, 3].includes(estate.residential!.number_of_beds!),
    ],
    ['RENT', { allowed_pet_ids: [3] }, ({ allowed_pets }) => allowed_pets.some(({ id }) => id === 3)],
  ])('a %s request for %j finds only such homes', async (type, wishes, fits) => {
    const ask = await signIn(4);
    const { body } = await ask('POST', '/api/request', { type, estate_type_ids: [1], region_ids: [812], ...wishes });
    const homes = state.requests
      .get(body.id)!
      .matches.map((match) => state.advertisements.get(match.advertisement_id)!);
    expect(homes).not.toEqual([]);
    expect(homes.filter((home) => !fits(home))).toEqual([]);
  });

  it.each<[string, string, object]>([
    ['PURCHASE', 'a flat, with a pet', { estate_type_ids: [1], allowed_pet_ids: [1] }],
    ['PREPURCHASE', 'a flat, with a pet', { estate_type_ids: [1], allowed_pet_ids: [1] }],
    ['PURCHASE', 'a villa, with floors', { estate_type_ids: [2], floor_number_set: [1, 2] }],
    ['RENT', 'a shop, with floors', { estate_type_ids: [4], floor_number_set: [0] }],
    ['PURCHASE', 'a hall, as a flat', { estate_type_ids: [16], property_type_set: ['FLAT'] }],
    [
      'PURCHASE',
      'an old building, with its age and rooms',
      { estate_type_ids: [7], building_age_min: 20, number_of_bedrooms_set: [2], number_of_units_per_floor: 1 },
    ],
  ])('a %s request for %s finds the homes that say nothing of it', async (type, _, wishes) => {
    const { body } = await (await signIn(4))('POST', '/api/request', { type, region_ids: [812], ...wishes });
    expect(body.number_of_matched_advertisements).toBeGreaterThan(0);
  });

  it('a request takes any of the wanted building types, and leaves the city for none', async () => {
    const ask = await signIn(4);
    const matchesFor = async (wishes: object) => {
      const { body } = await ask('POST', '/api/request', { type: 'PURCHASE', estate_type_ids: [1], ...wishes });
      return state.requests.get(body.id)!.matches;
    };
    const exact = async (...titles: string[]) => {
      const properties = Object.fromEntries(titles.map((title) => [title, {}]));
      const matches = await matchesFor({ region_ids: [812], properties });
      return matches.filter(({ type }) => type === 'TYPE_EXACT_MATCH').length;
    };
    const [tower, complex] = ['building_type_tower', 'building_type_complex'];
    const [towers, complexes] = [await exact(tower), await exact(complex)];
    expect([towers > 0, complexes > 0, await exact(tower, complex)]).toEqual([true, true, towers + complexes]);

    for (const place of [{ region_ids: [812] }, { drawn_polygon: around }]) {
      const cities = (await matchesFor(place))
        .filter(({ type }) => type === 'TYPE_OTHER_REGIONS')
        .map((match) => state.advertisements.get(match.advertisement_id)!.estate.region!.parent_id);
      expect([...new Set(cities)]).toEqual([460]);
    }
  });

  it('the matches of a request follow the market', async () => {
    const { state, signIn } = openMarketplace();
    const [owner, buyer] = [await signIn(3), await signIn(4)];
    const home = [...state.advertisements.values()].find(
      ({ owner_id, sale, estate }) => owner_id === 3 && sale && estate.estate_type.id === 1,
    )!;
    const { id, estate } = home;
    home.status = 'EXPIRED';
    const { body } = await buyer('POST', '/api/request', {
      type: 'PURCHASE',
      estate_type_ids: [1],
      region_ids: [estate.region!.parent_id],
      price_max: 10e9,
    });
    const path = `/api/request/${body.id}`;
    const matches = () => state.requests.get(body.id)!.matches;
    const match = () => matches().find(({ advertisement_id }) => advertisement_id === id);
    const sellFor = (total_price: number) => owner('PUT', `/api/advertisement/${id}`, { sale: { total_price } });
    const older = matches();

    await sellFor(11e9);
    expect(match()).toBeUndefined();
    await owner('POST', `/api/advertisement/${id}/renew`);
    expect(match()?.type).toBe('TYPE_HIGHER_PRICE');
    await buyer('PUT', `${path}/advertisements/${id}`, { status: 'STATUS_INTERESTED' });
    await sellFor(10e9);
    expect(match()).toMatchObject({ type: 'TYPE_EXACT_MATCH', status: 'STATUS_INTERESTED' });
    await buyer('PUT', path, {});
    expect(matches()).toEqual(expect.arrayContaining(older));
    await owner('PUT', `/api/advertisement/${id}`, { status: 'DRAFT' });
    expect(match()).toBeUndefined();

    await buyer('PUT', `${path}/pause`);
    home.status = 'EXPIRED';
    await owner('POST', `/api/advertisement/${id}/renew`);
    expect(match()).toBeUndefined();
    await buyer('PUT', `${path}/un-pause`);
    expect(match()).toMatchObject({ type: 'TYPE_EXACT_MATCH', status: 'STATUS_INTERESTED' });
  });

  it.each(['asc', 'desc'])("an agent's requests are in the order of their dates, %s", async (direction) => {
    const { body } = await (await signIn(6))('GET', `/api/user/agent/2/request?order=id&direction=${direction}`);
    const dates = body.data.map(({ created_at }: { created_at: string }) => created_at);
    expect(direction === 'asc' ? dates : dates.toReversed()).toEqual(dates.toSorted());
  });

  it('an agency that waits for approval is on a profile for its manager only', async () => {
    const agenciesFor = async (ask: typeof call) =>
      (await ask('GET', '/api/user/agent/6')).body.agencies.map(({ name }: { name: string }) => name);
    expect(await agenciesFor(call)).toEqual(['نارنجستان']);
    expect(await agenciesFor(await signIn(state.agents.get(6)!.account_id))).toEqual(['باران', 'نارنجستان']);
  });

  it('an agency that was approved is verified', async () => {
    const { state, signIn } = openMarketplace();
    const location = { type: 'point', coordinates: [51.43, 35.79] };
    const { body } = await (await signIn(6))('POST', '/api/agency', { name: 'یاس', location });
    await eventually(() => expect(state.agencies.get(body.id)).toMatchObject({ is_active: true, is_verified: true }));
  });

  it('an agent whose new package allows fewer regions keeps theirs, but adds none', async () => {
    const ask = await openMarketplace().signIn(6);
    const { body: invoice } = await ask('POST', '/api/user/agent/2/invoice', { package_id: 22 });
    await ask('POST', `/api/user/agent/2/invoice/${invoice.id}/discount`, { code: 'HAMRAH100' });
    await ask('GET', `/api/user/pay-invoice/${invoice.id}`);
    const { regions, number_of_regions } = (await ask('GET', '/api/user')).body.agent;
    const held: number[] = regions.map(({ id }: { id: number }) => id);
    expect([held.length, number_of_regions]).toEqual([7, 5]);
    const save = async (region_ids: number[]) => (await ask('PUT', '/api/user/agent/2', { region_ids })).status;
    expect(await save(held)).toBe(200);
    expect(await save(held.slice(1))).toBe(200);
    expect(await save([457, ...held.slice(2)])).toBe(422);
    expect(await save([457, ...held.slice(3)])).toBe(200);
  });

  it.each([
    ['/api/user/agent/4', 'id_card', () => state.agents.get(4)!.id_card_path],
    ['/api/user/agent/4', 'agent_license_card', () => state.agents.get(4)!.agent_license_card_path],
    ['/api/agency/1', 'license', () => state.agencies.get(1)!.license_path],
    ['/api/agency/1', 'affiliate_card', () => state.agencies.get(1)!.affiliate_card_path],
  ])('the paper %s %s is not to be cached, and is gone once it is replaced', async (holder, field, path) => {
    const ask = await signIn(8);
    const upload = async () => {
      const form = new FormData();
      form.append(field, new File([Buffer.from('iVBORw0KGgo=', 'base64')], 'paper.png'));
      await ask('POST', `${holder}/upload/${field.replaceAll('_', '-')}`, form);
      return `/img/800/${path()}`;
    };
    const [replaced, current] = [await upload(), await upload()];
    expect((await call('GET', current)).headers.get('Cache-Control')).toBe('private, no-store');
    expect((await call('GET', replaced)).status).toBe(404);
  });

  it('a match counts as opened once its own buyer has fetched the home', async () => {
    const match = state.requests.get(1)!.matches.find(({ is_profile_viewed }) => !is_profile_viewed)!;
    const path = `/api/advertisement/${match.advertisement_id}`;
    await (await signIn(3))('GET', path);
    expect(match.is_profile_viewed).toBe(0);
    await (await signIn(2))('GET', path);
    expect(match.is_profile_viewed).toBe(1);
  });

  it('an agent with a limited membership sees one page of all requests', async () => {
    const { body } = await (await signIn(5))('GET', '/api/user/agent/1/request');
    expect(body.total).toBeGreaterThan(body.data.length);
    expect(body.next_page_url).toBeNull();
  });

  it('a review waits for staff and is written once', async () => {
    const ask = await signIn(3);
    const rates = {
      rate_of_responsiveness: 5,
      rate_of_region_cognition: 4,
      rate_of_negotiation_skill: 4,
      rate_of_law_knowledge: 5,
    };
    const path = '/api/user/agent/2/review';
    const { body } = await ask('POST', path, { provided_service_id: 1, ...rates, description: null });
    expect(body).toMatchObject({ published_at: null, overall_rate: 4.5 });
    expect((await ask('POST', path, { provided_service_id: 1, ...rates })).status).toBe(422);
    expect((await (await signIn(8))('POST', path, { provided_service_id: 1, ...rates })).status).toBe(403);
    await eventually(async () => expect((await call('GET', `${path}?window_size=50`)).body.data[0].id).toBe(body.id));
  });

  it('agents are found by the regions that they serve', async () => {
    const { body } = await call('POST', '/api/user/agent/filter?window_size=400', {
      shape: around,
      is_premium: true,
      language_ids: [],
    });
    expect(body.data.map(({ id }: { id: number }) => id)).toContain(2);
    expect(body.data.every((agent: { package_title: string }) => agent.package_title !== 'Basic')).toBe(true);
  });
});

it("dates its records by Iran's clock, and lists an agent's own homes newest first", async () => {
  const { state, signIn } = openMarketplace({ now: () => new Date('2024-03-19T21:00Z') });
  expect(state.timestamp).toBe('2024-03-20 00:30:00');
  const agent = await signIn(6);
  const { id } = (await agent('GET', '/api/user')).body.agent;
  const { data } = (await agent('GET', `/api/user/agent/${id}/advertisement-cooperation`)).body;
  const dates = data.map((home: AdvertisementItem) => state.advertisements.get(home.id)!.created_at);
  expect(dates.length).toBeGreaterThan(1);
  expect(dates).toEqual([...dates].sort().reverse());
});

describe('payments', () => {
  it('an invoice is paid through the gateway, and its package holds', async () => {
    const ask = await signIn(3);
    const { body: invoice } = await ask('POST', '/api/advertisement/503/invoice', { package_id: 3 });
    expect(invoice).toMatchObject({ total_price: 2_900_000, payable_price: 3_190_000 });
    expect((await ask('GET', `/api/user/pay-invoice/${invoice.id}`)).status).toBe(422);

    const { body: transaction } = await ask('POST', '/api/user/transaction/create-for-invoice', {
      invoice_id: invoice.id,
    });
    const page = `http://local/gateway/pay/${transaction.id}`;
    expect(await (await app.request(page)).text()).toContain('۳۱۹٬۰۰۰ تومان');
    await app.request(page, { method: 'POST', body: new URLSearchParams({ result: 'success' }) });
    await app.request(page, { method: 'POST', body: new URLSearchParams({ result: 'fail' }) });
    expect((await ask('GET', '/api/advertisement/503')).body).toMatchObject({
      package_title: 'Gold',
      update_credits: 8,
    });
    expect((await ask('GET', '/api/user/transaction')).body.data[0].status).toBe('success');
  });

  it('the balance and a code can cover the price', async () => {
    const ask = await signIn(2);
    const path = '/api/request/1/invoice';
    const { body: invoice } = await ask('POST', path, { package_id: 12 });
    const used = await ask('PUT', `${path}/${invoice.id}`, { should_use_balance: true });
    expect(used.body.payable_price).toBe(0);
    const free = await ask('POST', `${path}/${invoice.id}/discount`, { code: 'HAMRAH100' });
    expect(free.body).toMatchObject({ gift_discount: 900_000, payable_price: 0, discount: { code: 'HAMRAH100' } });
    const wrong = await ask('POST', `${path}/${invoice.id}/discount`, { code: 'constructor' });
    expect(wrong.status).toBe(422);

    const { balance } = (await ask('GET', '/api/user')).body;
    await ask('GET', `/api/user/pay-invoice/${invoice.id}`);
    expect((await ask('GET', '/api/user')).body.balance).toBe(balance);
    expect((await ask('GET', '/api/request/1')).body.match_advertisement_limit).toBe(-1);
  });
});

it('a push notification reaches the running app', async () => {
  const stream = await app.request(`http://local/push?app_id=${state.surroundings.settings.push_app_id}`);
  const reader = stream.body!.pipeThrough(new TextDecoderStream()).getReader();
  expect((await reader.read()).value).toMatch(/event: player\ndata: {"player_id":"[\w-]{36}"}/);
  await call('POST', '/push', { title: 'خانه تازه', body: 'متن', deeplink: 'https://host/fa/listing/1001' }, null);
  expect((await reader.read()).value).toContain('"deeplink":"https://host/fa/listing/1001"');
  await reader.cancel();
});
