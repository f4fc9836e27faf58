/*
 * Tests the request form from its reducer to what the server ends up storing. The first tests run
 * actions through the reducer alone and look at the body made by `extractData`, including a sweep
 * over the fields to find a wish that would not be sent. The later ones sign in, fill the wizard
 * or open a listed request, and save while the server refuses, delays or loses the answer. They
 * then compare the stored requests, the calls, the open screens and the messages. Where fake
 * timers are used, they must be on before the save starts and off again before the test goes on.
 */
import { isDeepStrictEqual } from 'node:util';
import { describe, expect, it, vi } from 'vitest';
import { callFailedHttpRequests } from '../../core/http/mainLayer';
import { NO_ANSWER } from '../../core/http/request';
import { createNavigate, createNavigationGoBack } from '../../core/navigation/actions';
import { signedOut } from '../../core/session/actions';
import type { Action } from '../../core/store/actions';
import type { Changes, Field } from '../../kit/fieldTable/types';
import { TIME_LIMIT } from '../../platform/timeLimit';
import { PropertyCatalogue } from '../../reference/estates/properties';
import { estateTypeChoices } from '../../reference/estates/typeRelations';
import type { GeoPolygon } from '../../reference/places/geo';
import { RequestTypeCatalogue } from '../../reference/requestFields';
import { eventually } from '../../testing/eventually';
import { notJson, type Reply, refusal } from '../../testing/faults';
import type { Server } from '../../testing/marketplace';
import { signIn } from '../../testing/session';
import { indexRequest } from '../list/requests';
import { requestStatistic } from '../matches/requests';
import * as form from './actions';
import { requestFields } from './fields';
import { updateRequest, updateRequestRegions } from './open';
import { getPropertiesData } from './options';
import { extractData } from './payload';
import { type RequestForm, requestFormReducer } from './reducer';
import { requestStoreRequestAction, requestUpdateRequestAction } from './requests';

/**
 * The account whose listed requests 1 and 2 are opened for editing below.
 */
const BUYER = 2;
/**
 * Four corners with the longitude first. The first corner is not repeated at the end.
 */
const area: GeoPolygon = {
  type: 'polygon',
  coordinates: [
    [
      [51.41, 35.78],
      [51.45, 35.78],
      [51.45, 35.8],
      [51.41, 35.8],
    ],
  ],
};

/**
 * The answers a request needs before any wishes: its type, application 1, one estate type and
 * region 812. Tests that share them differ only in type, estate type and the wishes added
 * afterwards.
 */
const kind = (typeId: number, estateTypeId: number) => [
  form.createChangeRequestTypeIdAction(typeId),
  form.createChangeApplicationTypeIdAction([1]),
  form.createChangeEstateTypeIdAction([estateTypeId]),
  form.changeSelectedRegions([812]),
];
/**
 * Builds a form state without a store. Reducing `undefined` yields the initial state, and the
 * actions are then applied in the given order.
 */
const written = (...actions: Action[]) =>
  actions.reduce(requestFormReducer, requestFormReducer(undefined, { type: '' }));

describe('the body of a request', () => {
  it.each([
    ['a flat to buy', 1, 1, ['price_min', 'has_loan', 'number_of_bedrooms_set'], ['rent_fee_max', 'is_goodwill']],
    ['a flat to rent', 2, 1, ['mortgage_fee_min', 'number_of_beds_set'], ['price_min', 'has_loan']],
    ['a flat that is not built yet', 3, 1, ['price_max'], ['building_age_max']],
    ['a store', 1, 4, ['is_goodwill', 'floor_number_set'], ['number_of_bedrooms_set', 'is_furnished']],
  ])('holds only what applies to %s', (_, typeId, estateTypeId, sent, leftOut) => {
    const fields = Object.keys(extractData(written(...kind(typeId, estateTypeId))));
    // The filter keeps the order of the combined list, so the result equals `sent` only if each of
    // those fields is present and none of `leftOut` is. One comparison covers both sides.
    expect([...sent, ...leftOut].filter((field) => fields.includes(field))).toEqual(sent);
  });

  it('has no regions if an area was drawn', () => {
    expect(extractData(written(...kind(1, 1)))).toMatchObject({ region_ids: [812], drawn_polygon: null });
    // The region stays chosen in the form when the area is drawn. Only the body drops it, so that
    // a request never has both.
    const drawn = written(...kind(1, 1), form.createChangeShapeAction(area));
    expect(extractData(drawn)).toMatchObject({ region_ids: null, drawn_polygon: area });
  });

  it.each([
    [true, 0],
    [false, null],
  ])('has no minimum age after the switch for new buildings was set to %s', (isOn, building_age_max) => {
    // The range of 5 to 20 comes first so that there is a minimum to clear. Switching on gives
    // null to 0, and switching off gives null to null rather than the old range.
    const request = written(...kind(1, 1), form.changeBuildingAge({ min: 5, max: 20 }), form.changeNewBuilding(isOn));
    expect(extractData(request)).toMatchObject({ building_age_min: null, building_age_max });
  });

  it('keeps the place, but not the other wishes, when the estate type is confirmed again', () => {
    const wishes = [
      form.changeNewBuilding(true),
      form.changeIsVisibleToAgents(false),
      form.propertyLists.properties_situation_types.change(['situation_beach']),
    ];
    // Makes sure that the wishes really reached the body; without this the comparison after the
    // reset could pass with nothing to reset.
    expect(extractData(written(...kind(1, 1), ...wishes))).toMatchObject({
      building_age_min: null,
      building_age_max: 0,
      properties: { situation_beach: {} },
    });
    // Compares the whole form state and not only the body, so a leftover that is not sent would
    // fail too.
    expect(written(...kind(1, 1), ...wishes, form.createResetRequestSixthStepAction())).toEqual(written(...kind(1, 1)));
  });
});

/** Each wish that this form offers: its name, and the actions that choose it and take it back. */
function offeredWishes(values: RequestForm): [string, Changes, Changes][] {
  // Turns each field into pairs of changes by its control, so a field added to `requestFields` is
  // covered without a new test.
  return Object.entries<Field<RequestForm>>(requestFields).flatMap<[string, Changes, Changes]>(([name, field]) => {
    // Custom fields have no common way to be changed. A field without `isShown` gives undefined
    // here, which is not false, so it counts as shown.
    if (field.control === 'custom' || field.isShown?.(values) === false) return [];
    if (field.control === 'text') return [[name, field.change('نورگیر', values), field.change('', values)]];
    if (field.control === 'range') {
      // Skips the first option and takes the second and third as the two ends.
      const [, min, max] = field.options;
      return [[name, field.change({ min, max }), field.change({ min: null, max: null })]];
    }
    // Options can depend on the form, as they do for flags and features, so the function is asked
    // with the same draft that is tested.
    const options = typeof field.options === 'function' ? field.options(values) : field.options;
    // Each option is tried alone, because in a whole group one that is sent would hide another
    // that is not.
    return options.map(({ id }) => [`${name}: ${id}`, field.choose([id]), field.choose([])]);
  });
}

it.each(RequestTypeCatalogue)('offers only wishes that it sends: $title', ({ id: typeId }) => {
  for (const { id, title } of estateTypeChoices) {
    // The draft is built once for each estate type. The reducer returns new states, so trying one
    // wish leaves the draft as it was for the next.
    const draft = written(...kind(typeId, id));
    // A field answers with one action or a list of them, as the goodwill field does. Wrapping and
    // flattening makes a list of both.
    const bodyAfter = (changes: Changes) =>
      extractData(([changes].flat() as Action[]).reduce(requestFormReducer, draft));
    // If choosing a wish and taking it back lead to equal bodies, the server could never learn of
    // it. The names of such wishes are collected, so a failure lists them all along with the
    // estate type.
    const unsent = offeredWishes(draft).filter(([, make, unmake]) =>
      isDeepStrictEqual(bodyAfter(make), bodyAfter(unmake)),
    );
    expect(
      unsent.map(([wish]) => wish),
      title,
    ).toEqual([]);
  }
});

it('offers features without the word "number" in their labels, and none that a request cannot have', () => {
  const labels = getPropertiesData([1], 'SPECIAL_AMENITY_TYPE').map(({ dictionary }) => dictionary.fa);
  // The leading space is part of the label: `toContain` on an array compares whole entries, not
  // parts of them.
  expect(labels).toContain(' پارکینگ');
  // Joined into one text, so a single pattern can look for the word "number" and for the telephone
  // line in all labels at once.
  expect(labels.join()).not.toMatch(/تعداد|خط تلفن/);
});

describe('saving a new request', () => {
  // Signs in, fills the form, and then opens two wizard steps above the home screen. A save that
  // succeeds can thus be told from one that fails by the screens that are left.
  async function atLastStep(...actions: Action[]) {
    const session = await signIn(BUYER);
    const steps = [createNavigate('RequestSecondStep'), createNavigate('RequestSeventhStep')];
    for (const action of [...kind(1, 1), ...actions, ...steps]) session.store.dispatch(action);
    return session;
  }

  it.each([
    ['a server error', refusal(500)],
    ['a lapsed sign-in', refusal(401)],
    ['a page that is no answer', notJson],
  ])('keeps the step and the wishes after %s', async (_, reply) => {
    const { store, server, screens, message } = await atLastStep(form.changeDescription('نورگیر'));
    server.fail('POST /api/request', reply);
    await store.dispatch(requestStoreRequestAction());
    // Whatever went wrong, the user must be told, stay on the last step, and find the wishes and a
    // form that is no longer busy.
    expect(message()).not.toBeNull();
    expect(screens().at(-1)).toBe('RequestSeventhStep');
    expect(store.getState().request.store).toMatchObject({ isFetching: false, request: { description: 'نورگیر' } });
  });

  it.each([
    ['a minimum above its maximum', form.changeArea({ min: 90, max: 0 }), 'حداقل'],
    ['six regions', form.changeSelectedRegions([812, 460, 457, 304, 461, 341]), 'حداکثر 5'],
  ])('is refused with %s', async (_, wish, reason) => {
    const { store, message } = await atLastStep(wish);
    await store.dispatch(requestStoreRequestAction());
    expect(message()).toContain(reason);
  });

  it('is listed when the server has stored it but the answer was lost, also as the first one of a user', async () => {
    const { store, server, message } = await signIn(3, { isFresh: true });
    for (const action of kind(1, 1)) store.dispatch(action);
    // No answer arrives for this call, so the save can end only by its time running out.
    server.fail('POST /api/request', 'silent');
    vi.useFakeTimers();
    const saved = store.dispatch(requestStoreRequestAction());
    // Stands for the lost success: request 1 now belongs to this user, as if the server had stored
    // the new one. Without it there would be nothing to find after the time-out.
    server.state.requests.get(1)!.account_id = 3;
    // The save and the clock have to run together. Awaiting the save first would never end, since
    // its time-out needs the fake clock to move.
    await Promise.all([saved, vi.advanceTimersByTimeAsync(31_000)]);
    vi.useRealTimers();
    expect(message()).toBe(NO_ANSWER);
    // The user had no request before, so this flag turns true only if the app asks the server
    // again after the failure.
    await eventually(() => expect(store.getState().auth.user?.has_request).toBe(true));
  });

  it.each(['offline', 'lost'] as const)('is stored once when the connection breaks (%s)', async (reply) => {
    // The text is sent with a line break at the end but looked up without it below, and the
    // document types are not in rising order. The request must be stored once even though the
    // draft and the stored form differ in such details.
    const wishes = [form.changeDescription(`${reply}\n`), form.changeDocumentType([2, 1])];
    const { store, server, screens } = await atLastStep(...wishes);
    server.fail('POST /api/request', reply, 1);
    await store.dispatch(requestStoreRequestAction());
    // Repeats the calls that failed for lack of a connection. Whichever attempt gets through, the
    // wizard has to close and one request has to exist.
    await store.dispatch(callFailedHttpRequests());
    const stored = [...server.state.requests.values()].filter(({ description }) => description === reply);
    expect([screens(), stored.length]).toEqual([['Home'], 1]);
  });

  const requestsOf = (server: Server, account: number) =>
    [...server.state.requests.values()].filter(({ account_id }) => account_id === account);

  /** Saves a request that the server stores, although the app doesn't hear of it. */
  async function saveUnheard(reply: Reply) {
    // The save is brought to the point where the server has the request and the app does not know.
    // It hands back `save` for the next try and `made` for the requests that are new since then.
    const session = await atLastStep(form.changeDescription('نورگیر'), form.changeArea({ min: 80, max: 120 }));
    const { store, server } = session;
    // A map keeps the order of insertion, so cutting off this many leaves exactly the requests
    // added later.
    const before = requestsOf(server, BUYER).length;
    const save = () => store.dispatch(requestStoreRequestAction());
    server.fail('POST /api/request', reply, 1);
    vi.useFakeTimers();
    // Covers the replies that never come in time; the ones that fail at once simply settle
    // earlier.
    await Promise.all([save(), vi.advanceTimersByTimeAsync(TIME_LIMIT)]);
    vi.useRealTimers();
    // A late reply may still be under way after the app has given up. Waiting for it ensures that
    // the request is stored before the next try looks for it.
    await server.answered();
    // Forgets the calls so far, so the checks on `sent` count only what the next tries send.
    server.calls.length = 0;
    return { ...session, save, made: () => requestsOf(server, BUYER).slice(before) };
  }

  it.each<[string, Reply, Action[], object]>([
    ['a time-out', 'late', [], { description: 'نورگیر' }],
    ['half an answer', 'cut', [], { description: 'نورگیر' }],
    [
      'a time-out and other wishes',
      'late',
      [form.changeDescription('آرام'), form.changeArea({ min: null, max: 120 }), form.changeSelectedRegions([460])],
      { description: 'آرام', area_min: null, area_max: 120, regions: [{ id: 460 }] },
    ],
  ])('stores one request, as it is now, when it is saved again after %s', async (_, reply, changes, request) => {
    const { store, server, screens, save, made } = await saveUnheard(reply);
    for (const change of changes) store.dispatch(change);
    await save();
    expect(made()).toMatchObject([request]);
    // The second try may not create anything. With no changes `changes.length && 1` is 0, so no
    // update is expected either; with three changes it is 1, a single update for all of them.
    expect([screens(), server.sent(/^POST/), server.sent(/^PUT/).length]).toEqual([['Home'], [], changes.length && 1]);
  });

  it('finds the stored request again after its changes were refused or not answered', async () => {
    const { store, server, screens, save, made } = await saveUnheard('late');
    // 130 is above 120, so this update is refused. The stored request stays, and the app must
    // still know it afterwards instead of creating a second one.
    store.dispatch(form.changeArea({ min: 130, max: 120 }));
    await save();
    expect([made().length, screens().at(-1)]).toEqual([1, 'RequestSeventhStep']);
    store.dispatch(form.changeArea({ min: 90, max: 120 }));
    // This update is stored with a minimum of 90, but the app gets only part of the answer.
    server.fail(/^PUT/, 'cut', 1);
    await save();
    // The minimum is back at the 80 of the very first save, while the server holds 90. Comparing
    // with the first save alone would send only the maximum and leave 90 to 110.
    store.dispatch(form.changeArea({ min: 80, max: 110 }));
    await save();
    expect(made()).toMatchObject([{ area_min: 80, area_max: 110 }]);
    expect(screens()).toEqual(['Home']);
  });

  it('stores another request when its kind was changed after a time-out, since a stored one keeps its kind', async () => {
    const { store, save, made } = await saveUnheard('late');
    // Type 2 is a rental, which can't be reached by updating the stored purchase. The next save
    // has to create a second request and leave the first as it is.
    store.dispatch(form.createChangeRequestTypeIdAction(2));
    await save();
    expect(made().map(({ type }) => type)).toEqual(['PURCHASE', 'RENT']);
  });

  it('closes no other screen when the answer comes after the wizard was closed', async () => {
    const { store, server, screens } = await atLastStep();
    const release = server.hold('POST /api/request');
    const saved = store.dispatch(requestStoreRequestAction());
    // The key names the lowest screen above the home screen, so the whole wizard closes while the
    // save is still waiting.
    store.dispatch(createNavigationGoBack(store.getState().nav.routes[1].key));
    store.dispatch(createNavigate('Messages'));
    release();
    // The save itself still succeeds; only the closing of its screen has to be skipped, or the
    // messages would disappear.
    expect(await saved).toBe('done');
    expect(screens()).toEqual(['Home', 'Messages']);
  });
});

describe('changing a listed request', () => {
  it('sends back all that was not changed, also features for which there is no field', async () => {
    const { store, server, screens } = await signIn(BUYER, { isFresh: true });
    const stored = server.state.requests.get(1)!;
    // A category for which the form has no field. Such a feature can reach the body only by being
    // carried along from the listed request.
    const structure = PropertyCatalogue.find(({ category }) => category === 'STRUCTURE_TYPE')!;
    stored.properties.push({ title: structure.title, category: structure.category });
    // Sets are stored as text with commas and sent as arrays. The 0 and the -1 are there because a
    // test for truth or a careless split could lose them.
    Object.assign(stored, {
      number_of_bedrooms_set: '0,2,5',
      floor_number_set: '-1,1',
      property_type_set: 'FLAT,DUPLEX',
    });
    await store.dispatch(indexRequest());

    store.dispatch(updateRequestRegions(1));
    expect(store.getState().request.store.selectedRegions[0]).toMatchObject({ name: 'تجریش', parent_name: 'تهران' });
    // The only change, so everything else in the body must come from the request as it was listed.
    store.dispatch(form.changeSelectedRegions([812]));
    await store.dispatch(requestUpdateRequestAction());

    const [{ body }] = server.sent('PUT /api/request/1');
    expect(body).toMatchObject({
      region_ids: [812],
      price_max: 45e9,
      number_of_bedrooms_set: [0, 2, 5],
      floor_number_set: [-1, 1],
      property_type_set: ['FLAT', 'DUPLEX'],
    });
    // Compares the whole object: a feature that is missing or added would fail, where
    // `toMatchObject` would overlook an added one.
    expect(body.properties).toEqual({
      special_amenity_parking: {},
      luxury_amenity_fireplace: {},
      [structure.title]: {},
    });
    // These can't be changed by an update, or go by another name: the regions travel as
    // `region_ids`.
    for (const field of ['id', 'type', 'estate_type_ids', 'application_ids', 'regions'])
      expect(body).not.toHaveProperty(field);
    expect(screens()).toEqual(['Home']);
  });

  // Leaves a save waiting with the statistics page below the edit step, so a test can move about
  // before the answer arrives. Calling `answer` lets the reply through and returns the promise of
  // the save.
  async function saveFromStatistics() {
    const session = await signIn(BUYER, { isFresh: true });
    const { store, server } = session;
    // Loads the statistics before the edit, so the old description is there and has to be replaced
    // after the save.
    await Promise.all([store.dispatch(indexRequest()), store.dispatch(requestStatistic(1))]);
    store.dispatch(createNavigate('RequestStatistics'));
    store.dispatch(updateRequest(1));
    store.dispatch(form.changeDescription('نورگیر'));
    const release = server.hold('PUT /api/request/1');
    const saved = store.dispatch(requestUpdateRequestAction());
    const answer = () => {
      release();
      return saved;
    };
    return { ...session, answer };
  }

  // The last column holds the screens that must remain above the statistics: none if the user
  // stayed, otherwise the page opened in the meantime. In the second row the step is already
  // closed, so the answer has nothing left to close.
  it.each<[string, Action[], string[]]>([
    ['on the step', [], []],
    ['in the matches', [createNavigationGoBack(), createNavigate('RequestAdvertisements')], ['RequestAdvertisements']],
    ['on a page above the step', [createNavigate('Messages')], ['Messages']],
  ])('closes only its own step when the user is %s, and the statistics show the change', async (_, moves, above) => {
    const { store, screens, answer } = await saveFromStatistics();
    for (const move of moves) store.dispatch(move);
    await answer();
    expect(screens()).toEqual(['Home', 'RequestStatistics', ...above]);
    // Waits, because the promise of the save does not tell when the statistics page has the new
    // description.
    await eventually(() => expect(store.getState().request.view.view_request?.description).toBe('نورگیر'));
  });

  it('opens a drawn area in draw mode, and is kept after a sign-out, which empties the list', async () => {
    const { store } = await signIn(BUYER);
    await store.dispatch(indexRequest());
    store.dispatch(updateRequest(2));
    // The sign-out clears what was loaded for the user but leaves the open draft, so both are
    // checked after the same action.
    store.dispatch(signedOut(null));
    expect(store.getState().request.store).toMatchObject({ isDrawMode: true, request: { id: 2 } });
    expect(store.getState().request.view.requests.data).toEqual([]);
  });
});
