/*
 * Runs the wizard's actions through a real store, without a server, and checks the record that
 * results and the request body made from it. Every case lists its steps and compares the end
 * state, so the order of the steps is part of what is tested. The cases go from the plain record
 * through the prices that depend on each other to the fields that each kind of home sends, and end
 * with features that must survive an edit or a change of estate type.
 */
import { describe, expect, it, test } from 'vitest';
import type { Estate } from '../../advertisement/types';
import { createStore } from '../../app/store';
import type { Action } from '../../core/store/actions';
import type { Dispatch, Thunk } from '../../core/store/store';
import { PropertyCatalogue } from '../../reference/estates/properties';
import { home } from '../../testing/homes';
import { createResetAdvertisementAction, setPart, setProperties } from '../actions';
import * as changes from './changes';
import { chooseEstateType } from './estateType';
import { defaultParts } from './parts';
import { extractAdvertisementData } from './payload';
import {
  createChangeAreaAction as area,
  changeHasLoan,
  changeLoanAmount,
  changePricePerMeter as perMeter,
  changeTotalPrice as total,
} from './prices';
import { fillStoreAdvertisementObject } from './refill';

type Step = Action | Thunk;

/**
 * Each call has a store of its own, so nothing carries over between cases. The steps aren't
 * awaited and therefore have to do all their work synchronously.
 */
function stateAfter(...steps: Step[]) {
  const store = createStore();
  for (const step of steps) (store.dispatch as Dispatch)(step);
  return store.getState();
}
const recordAfter = (...steps: Step[]) => stateAfter(...steps).advertisement.store;
const kind = changes.createChangeAdvertisementTypeIdAction;
/**
 * Kind and estate type come first, because they decide which fields are sent and choosing the type
 * removes features that don't suit it. Steps that follow are not affected by that removal.
 */
const bodyOf = (kindId: number, estateTypeId: number, ...steps: Step[]) =>
  extractAdvertisementData(stateAfter(kind(kindId), chooseEstateType(estateTypeId), ...steps)).data;

describe('the record', () => {
  it('names the price record of each kind', () => {
    // Neither 4 nor null has a price record of its own, and the name stays at its default, `sale`.
    const names = [1, 2, 3, 4, null].map((id) => recordAfter(kind(id)).advertisement.advertisement_type);
    expect(names).toEqual(['sale', 'rent', 'presale', 'sale', 'sale']);
  });

  it('writes a change into every price record that has the field, and stores 0 owners as null', () => {
    const record = recordAfter(
      changes.createChangeChargeAction(5),
      changes.createChangeIsFurnishedAction(true),
      changes.createChangeNumberOfOwnersAction(0),
    );
    expect(record).toMatchObject({
      sale: { charge: 5, is_furnished: true },
      rent: { charge: 5, is_furnished: true },
      estate: { number_of_owners: null },
    });
    // Compares the whole part, to prove that the charge was not added to the presale, which has no
    // such field.
    expect(record.presale).toEqual({ ...defaultParts.presale, is_furnished: true });
  });

  it('replaces a whole part, sets a single feature list, and resets both', () => {
    // `setPart` swaps the whole part, so the sale keeps nothing but its total. `setProperties`
    // touches one list and leaves the other features alone.
    const steps = [setPart.sale({ total_price: 9 }), setProperties('properties_view_types', ['view_type_sea'])];
    expect(recordAfter(...steps).sale).toEqual({ total_price: 9 });
    expect(recordAfter(...steps).properties).toEqual({
      ...defaultParts.properties,
      properties_view_types: ['view_type_sea'],
    });
    expect(recordAfter(...steps, createResetAdvertisementAction())).toEqual(recordAfter());
  });
});

describe('area and prices', () => {
  // The numbers are the expected price per metre and total. 1000 over an area of 70 is cut off to
  // 14, and a new area of 80 then gives 80 * 14 = 1120. An emptied total leaves a price per metre
  // of 0; when 700 is typed later, an area of 7 must derive 100 from it and not multiply by that
  // 0.
  it.each<[string, Step[], number | null, number | null]>([
    ['a total alone derives nothing', [total(1000)], null, 1000],
    ['an area after a total cuts the price of a metre off', [total(1000), area(70)], 14, 1000],
    ['another area keeps the price of a metre', [total(1000), area(70), area(80)], 14, 1120],
    ['no area keeps both', [total(1000), area(70), area(null)], 14, 1000],
    ['no total makes a metre free', [area(70), total(1000), total(null)], 0, null],
    ['no price of a metre makes the total 0', [area(70), perMeter(14), perMeter(null)], null, 0],
    ['what an emptied total left wipes no new one', [area(7), total(null), area(null), total(700), area(7)], 100, 700],
    ['a stored area of 0 divides nothing', [setPart.estate({ area: 0 }), total(1000)], null, 1000],
    ['a presale derives from its own prices', [kind(3), setPart.presale({ price_per_meter: 5 }), area(9)], null, 45],
  ])('%s', (_, steps, price_per_meter, total_price) => {
    // The sale is read even in the presale case. There 9 * 5 = 45 is written to every price record
    // that has a total, while the 5 was set in the presale alone, so the sale's price per metre
    // stays null.
    expect(recordAfter(...steps).sale).toMatchObject({ price_per_meter, total_price });
  });

  // An emptied amount is kept as an empty string but counts as no loan. Switching the loan off
  // clears the amount to null, and switching it on leaves the amount as it is.
  it.each<[Step[], boolean, string | null]>([
    [[changeLoanAmount('5')], true, '5'],
    [[changeLoanAmount('5'), changeLoanAmount('')], false, ''],
    [[changeLoanAmount('5'), changeHasLoan(false)], false, null],
    [[changeLoanAmount('5'), changeHasLoan(true)], true, '5'],
  ])('a loan and its amount agree (%#)', (steps, has_loan, loan_amount) => {
    expect(recordAfter(...steps).sale).toMatchObject({ has_loan, loan_amount });
  });
});

describe('what is sent', () => {
  // The strict comparison tells a field that is null from one that is missing. The land area of
  // 300 is set on purpose although a flat doesn't have that field, so it must not appear. The
  // location changes its order: latitude 35 and longitude 51 are sent as `[51, 35]`.
  it('has all fields of a flat for sale, with null for those without a value', () => {
    const body = bodyOf(
      1,
      1,
      changes.createChangeApplicationIdsAction([{ id: 1 }, { id: 2 }]),
      changes.createChangeEstateLocationAction({ latitude: 35, longitude: 51 }),
      area(80),
      perMeter(10),
      changes.createChangeLandAreaAction('300'),
      changes.createChangePropertySpecialAmenityParkingAction(2),
      changes.createChangePropertySpecialAmenityCityGasAction({ id: 'SHARED' }),
      changes.createChangePropertySpecialAmenityElectricityDataAction({ id: 'special_amenity_3phase_electricity' }),
      changes.createChangePropertyLuxuryTypesAction(['luxury_amenity_lobby']),
    );
    // The price per metre is not sent for a flat, but it still has its effect: 80 * 10 gives the
    // total of 800 below.
    const { price_per_meter: _, ...sale } = defaultParts.sale;
    const { number_of_beds: __, ...residential } = defaultParts.residential;
    expect(body).toStrictEqual({
      ...defaultParts.advertisement,
      advertisement_type_id: 1,
      sale: { ...sale, total_price: 800 },
      estate: {
        estate_type_id: 1,
        document_type_id: null,
        application_ids: [1, 2],
        location: { type: 'Point', coordinates: [51, 35] },
        address: null,
        area: 80,
        width: null,
        street_width: null,
        number_of_owners: null,
        building_age: null,
        is_rebuilt: null,
        land_ownership_area: null,
        residential,
        properties: {
          luxury_amenity_lobby: {},
          special_amenity_parking: { number: 2 },
          special_amenity_city_gas: { access: 'SHARED' },
          special_amenity_3phase_electricity: {},
        },
      },
    });
  });

  // Kind 4 has no price record, so only the garden is left. The expected names are in the order of
  // the body: first the prices, then the parts inside the estate.
  it.each([
    [2, 10, ['rent', 'factory']],
    [3, 4, ['presale', 'residential', 'commercial']],
    [4, 8, ['garden']],
    [1, 6, ['sale']],
  ])('kind %i of estate type %i has only %j', (kindId, estateTypeId, parts) => {
    const body = bodyOf(kindId, estateTypeId);
    // The parts of the estate are nested one level deeper than the prices, so the keys of both
    // levels are joined. `estate` itself is in every body and is left out.
    const keys = [...Object.keys(body), ...Object.keys(body.estate)];
    expect(keys.filter((key) => key in setPart && key !== 'estate')).toEqual(parts);
  });

  it('leaves out a location that the home lacks, but not a part that was empty to begin with', () => {
    // A flat normally loses the garden because its only field is pruned away. A part that had no
    // fields to prune is sent as an empty object instead. The missing location gets no key at all,
    // not null.
    const { estate } = bodyOf(1, 1, setPart.garden({}));
    expect(estate).not.toHaveProperty('location');
    expect(estate.garden).toEqual({});
  });
});

describe('the features of an edited home', () => {
  const [LIFT, BED] = ['special_amenity_elevator', 'appliance_bed'];
  // The home has both kinds of electricity, while the form can show one. The single-phase one is
  // on show, and the other is known only from the stored list.
  const [ONE_PHASE, THREE_PHASES] = ['special_amenity_1phase_electricity', 'special_amenity_3phase_electricity'];
  const came = {
    [LIFT]: {},
    [BED]: { number: 3 },
    [ONE_PHASE]: { access: 'PRIVATE' },
    [THREE_PHASES]: { access: 'SHARED' },
  };
  // Completes each title with its catalogue entry, so a title that the catalogue lacks would fail
  // here. Details that `came` doesn't mention are null, as in a lift without a count.
  const properties = Object.entries(came).map(([title, said]) => ({
    ...PropertyCatalogue.find((entry) => entry.title === title)!,
    pivot: { number: null, access: null, ...said },
  })) as Estate['properties'];
  const appliances = changes.createChangePropertyFurnishedAmenitiesAction;

  // The last column holds just the differences from `came`. Undefined stands for a feature that
  // must be gone, as `toEqual` treats such a key like a missing one. The other phase takes over
  // the access on show, `PRIVATE`, and not its own stored `SHARED`, since choosing it is a change
  // by the user.
  it.each<[string, Step, object]>([
    ['the lifts are counted', changes.createChangePropertySpecialAmenityElevatorAction(2), { [LIFT]: { number: 2 } }],
    ['a television joins the beds', appliances([BED, 'appliance_tv']), { appliance_tv: {} }],
    ['the beds go', appliances([]), { [BED]: undefined }],
    [
      'the electricity on show is shared',
      changes.createChangePropertySpecialAmenityElectricityTypeAction({ id: 'SHARED' }),
      { [ONE_PHASE]: { access: 'SHARED' } },
    ],
    [
      'the other phase is chosen',
      changes.createChangePropertySpecialAmenityElectricityDataAction({ id: THREE_PHASES }),
      { [ONE_PHASE]: undefined, [THREE_PHASES]: { access: 'PRIVATE' } },
    ],
  ])('are sent as they came, except that %s', (_, step, changed) => {
    const flat = home('sale');
    // The refill has to come before the step, or it would overwrite the user's change and
    // everything would be sent as it came.
    const state = stateAfter(fillStoreAdvertisementObject({ ...flat, estate: { ...flat.estate, properties } }), step);
    expect(extractAdvertisementData(state).data.estate.properties).toEqual({ ...came, ...changed });
  });
});

test('another estate type removes the features and pets that it cannot have; the same one again keeps them', () => {
  const flat = [
    changes.createChangePropertySpecialAmenityElevatorAction(2),
    changes.createChangePropertyLuxuryTypesAction(['luxury_amenity_lobby']),
    changes.createChangePropertySpecialAmenityCityWaterAction({ id: 'PRIVATE' }),
    changes.createChangePetIdsAction([2]),
  ];
  // The features are set while the type is still 1, so the later choice of 6 has something to
  // remove. City water suits both types and stays.
  const land = bodyOf(1, 1, ...flat, chooseEstateType(6));
  expect(land.estate.properties).toEqual({ special_amenity_city_water: { access: 'PRIVATE' } });
  expect(land.pet_ids).toEqual([]);
  // Clearing the type removes nothing, so choosing 1 again must give the same body as if the type
  // had never been touched.
  expect(bodyOf(1, 1, ...flat, chooseEstateType(null), chooseEstateType(1))).toEqual(bodyOf(1, 1, ...flat));
});
