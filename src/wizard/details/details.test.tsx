/*
 * Fills in the details page through its rendered controls and checks what lands in the record,
 * what the controls show and whether the page lets the user go on. `open` starts a session,
 * dispatches the advertisement kind, the estate type and any further steps, and only then mounts
 * the page, so the first render already sees that state. Small helpers find controls by their
 * Persian titles and act on them, while `record()` reads the store.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { describe, expect, it, test, vi } from 'vitest';
import type { Action } from '../../core/store/actions';
import type { Dispatch, Thunk } from '../../core/store/store';
import { openScreen, press } from '../../testing/screens';
import { startSession } from '../../testing/session';
import { setPart } from '../actions';
import * as changes from '../record/changes';
import { changeTotalPrice } from '../record/prices';
import AdvertisementDetailsComponent from './AdvertisementDetailsComponent';

const [SALE, RENT, PRESALE, CONTRIBUTION] = [1, 2, 3, 4];
const [FLAT, VILLA, STORE, LAND, GARDEN] = [1, 2, 4, 6, 8];
const AREA = 'متراژ (مترمربع)';
const LAND_AREA = 'مساحت زمین (مترمربع)';
const TOTAL = 'قیمت فروش کل (تومان)';
const PER_METER = 'قیمت هر متر مربع (تومان)';
const DEPOSIT = 'مبلغ رهن (تومان)';
const MONTHLY = 'مبلغ اجاره ماهانه (تومان)';

/**
 * The kind and estate type go first because they decide which fields exist; `steps` then add
 * stored values. `record` is a function and not a snapshot, so each call sees the state after the
 * latest event.
 */
function open(kind: number, estateType: number, ...steps: (Action | Thunk)[]) {
  const session = startSession();
  const { store } = session;
  store.dispatch(changes.createChangeAdvertisementTypeIdAction(kind));
  store.dispatch(changes.createChangeEstateTypeIdAction(estateType));
  for (const step of steps) (store.dispatch as Dispatch)(step);
  openScreen(store, 'AddAdvertisementSixthStep', <AdvertisementDetailsComponent />);
  return { ...session, record: () => store.getState().advertisement.store };
}

// The page is long, and a search by role is slow there.
const box = (title: string) => screen.getByLabelText<HTMLInputElement>(title);
const tap = (text: string) => fireEvent.click(screen.getByText(text));
/**
 * Counts matches instead of fetching one, since a text that is absent or appears several times
 * would make `getByText` throw.
 */
const isShown = (title: string) => screen.queryAllByText(title).length > 0;

/**
 * Looks inside the titled control only, because entries such as "-" or "5" occur in many strips on
 * the same page.
 */
const choose = (title: string, entry: string) => fireEvent.click(within(screen.getByLabelText(title)).getByText(entry));
const marked = (title: string) => within(screen.getByLabelText(title)).getByRole('radio', { checked: true });

test.each([
  [SALE, FLAT, [TOTAL, 'تعداد آسانسور', 'نوع کفپوش'], [DEPOSIT, 'سرقفلی', 'زمان تحویل ملک']],
  [RENT, VILLA, [DEPOSIT, 'قابلیت تبدیل', 'مساحت زمین (مترمربع)'], [TOTAL, 'تعداد آسانسور', 'قابل معاوضه']],
  [PRESALE, STORE, [TOTAL, 'سرقفلی', 'زمان تحویل ملک'], ['تعداد اتاق خواب', 'مبلغ شارژ ماهانه ساختمان (تومان)']],
  [CONTRIBUTION, LAND, [AREA, 'نوع سند ملک'], [TOTAL, DEPOSIT, 'سن بنا (سال)', 'نوع کفپوش']],
])('kind %i of estate type %i asks for %j', (kind, estateType, asked, notAsked) => {
  open(kind, estateType);
  // One comparison covers both lists: a missing expected title or a present unwanted one changes
  // the filtered array.
  expect([...asked, ...notAsked].filter(isShown)).toEqual(asked);
});

describe('typing', () => {
  it('the area after the price keeps the price; a later correction of the area changes the total', async () => {
    open(SALE, LAND);
    await userEvent.type(box(TOTAL), '۱۰۰۰۰۰۰۰۰۰');
    await userEvent.type(box(AREA), '85');
    // 1,000,000,000 / 85 is 11,764,705.88, and the fraction is cut off.
    expect([box(TOTAL).value, box(PER_METER).value]).toEqual(['1,000,000,000', '11,764,705']);

    // Moves the focus out of the area, so that the next keys count as a correction and not as the
    // first entry.
    await userEvent.click(box(TOTAL));
    await userEvent.type(box(AREA), '{Backspace}0');
    // The price per metre now stands and the total follows: 11,764,705 × 80 = 941,176,400.
    expect(box(TOTAL).value).toBe('941,176,400');
    await userEvent.keyboard('{Backspace}5');
    // Going back to 85 must restore the exact total. Multiplying the cut price again would give
    // 11,764,705 × 85 = 999,999,925.
    expect(box(TOTAL).value).toBe('1,000,000,000');
  });

  it('an area that is erased again leaves no price per metre', async () => {
    const { record } = open(SALE, LAND);
    await userEvent.type(box(TOTAL), '1000000000');
    await userEvent.type(box(AREA), '8{Backspace}');
    await userEvent.click(box(TOTAL));
    await userEvent.type(box(AREA), '85');
    expect(record().sale).toMatchObject({ total_price: 1_000_000_000, price_per_meter: 11_764_705 });
  });

  it.each([
    [120, 6_000_000_000],
    [105, 1_000_000_000],
  ])('the same area again, after the %i was erased key by key, keeps the total of %i', async (area, total_price) => {
    const { record } = open(SALE, LAND, changes.createAreaAction(area), changeTotalPrice(total_price));
    const { sale } = record();
    // Three backspaces, one for each digit of 120 or 105. The 105 row is the harder one:
    // 1,000,000,000 / 105 is cut to 9,523,809, which times 105 gives only 999,999,945.
    await userEvent.type(box(AREA), '{Backspace>3/}');
    expect(record()).toMatchObject({ estate: { area: null }, sale });
    await userEvent.click(box(TOTAL));
    await userEvent.type(box(AREA), String(area));
    expect(record().sale).toEqual(sale);
  });

  it.each([
    [DEPOSIT, '500.000.000', '500,000,000', { rent: { mortgage_fee: 500_000_000 } }],
    [MONTHLY, '12،000،000', '12,000,000', { rent: { rent_fee: 12_000_000 } }],
    [MONTHLY, '-۰۵ تومان', '5', { rent: { rent_fee: 5 } }],
    [DEPOSIT, '5{Backspace}{Backspace}', '0', { rent: { mortgage_fee: 0 } }],
    [LAND_AREA, '۳۵۰٫۵', '350.5', { estate: { land_area: '350.5' } }],
    [LAND_AREA, '1,350. m', '1350', { estate: { land_area: '1350' } }],
    [AREA, '۸۵٫۵', '85', { estate: { area: 85 } }],
    [AREA, '1,200', '1200', { estate: { area: 1200 } }],
    [AREA, '0', '', { estate: { area: null } }],
  ])('into %s the keys %s leaves %j, which is what is stored', async (title, keys, shown, stored) => {
    const { record } = open(RENT, VILLA);
    await userEvent.type(box(title), keys);
    expect(record()).toMatchObject(stored);
    // The record is checked before the blur and the text after it, so a value has to be stored
    // while typing, not on leaving the field.
    fireEvent.blur(box(title));
    expect(box(title).value).toBe(shown);
  });

  it('replacing the first digit of a price keeps its zeros', async () => {
    const { record } = open(SALE, LAND, changeTotalPrice(5_000_000_000));
    // After the deletion the box holds only zeros, whose number is 0. They must survive as text
    // for the 6 to make 6,000,000,000.
    await userEvent.type(box(TOTAL), '{Home}{Delete}6');
    expect([box(TOTAL).value, record().sale.total_price]).toEqual(['6,000,000,000', 6_000_000_000]);
  });

  it.each([
    [SALE, { [AREA]: '85' }, false],
    [SALE, { [AREA]: '85', [PER_METER]: '9' }, true],
    [PRESALE, { [AREA]: '0', [PER_METER]: '9', [TOTAL]: '9' }, false],
    [RENT, { [AREA]: '85', [DEPOSIT]: '5', [MONTHLY]: '0' }, true],
    [RENT, { [AREA]: '85', [DEPOSIT]: '5' }, false],
    [RENT, { [AREA]: '85', [DEPOSIT]: '0', [MONTHLY]: '5' }, false],
    [RENT, { [AREA]: '85', [DEPOSIT]: '5', [MONTHLY]: '-' }, false],
    [CONTRIBUTION, { [AREA]: '85' }, true],
  ])('kind %i with %j can go on: %s', (kind, typed, canGoOn) => {
    const { screens } = open(kind, LAND);
    // Sets each value in one event, in the order written in the table, so the area is there before
    // the prices that depend on it.
    for (const [title, value] of Object.entries(typed)) fireEvent.change(box(title), { target: { value } });
    // The button's text differs between the two cases, and `tap` throws if the expected one is
    // absent, so this line checks the label too.
    tap(canGoOn ? 'ثبت و ادامه' : 'موارد ستاره دار را پر کنید');
    expect(screens().at(-1)).toBe(canGoOn ? 'QuickLogin' : 'AddAdvertisementSixthStep');
  });

  it('keeps the land area and the loan as texts unless they are capped, and asks for terms of instalments', () => {
    const { record } = open(SALE, VILLA);
    fireEvent.change(box(LAND_AREA), { target: { value: '150000' } });
    fireEvent.change(box('مبلغ وام در دسترس (تومان)'), { target: { value: '2,500' } });
    expect(record()).toMatchObject({ estate: { land_area: 100_000 }, sale: { loan_amount: '2500', has_loan: true } });

    expect(isShown('شرایط پرداخت اقساط (اختیاری)')).toBe(false);
    tap('فروش اقساطی');
    expect(isShown('شرایط پرداخت اقساط (اختیاری)')).toBe(true);
  });

  it('shows the charge of a stored rent', () => {
    open(RENT, FLAT, setPart.rent({ charge: 300_000 }));
    expect(box('مبلغ شارژ ماهانه ساختمان (تومان)').value).toBe('300,000');
  });
});

describe('strips', () => {
  it('store the entry on which they stop', () => {
    const { record } = open(SALE, FLAT);
    expect(marked('طبقه').textContent).toBe('-');
    tap('همکف');
    // The strip starts on "-", followed by 0 to 10. Eleven steps therefore end on the last entry,
    // which reads "+10" and stores 10.
    for (let step = 0; step < 11; step++) fireEvent.keyDown(box('تعداد اتاق خواب'), { key: 'ArrowRight' });
    choose('تعداد دانگ قابل فروش', '5.5');
    expect(record().residential).toMatchObject({ floor_number: 0, number_of_bedrooms: 10 });
    expect(record().sale.ownership_percentage).toBe(5.5);
    expect(marked('تعداد اتاق خواب').textContent).toBe('+10');
    expect(screen.getByLabelText('همکف').getAttribute('aria-checked')).toBe('true');
    choose('طبقه', '-');
    expect(record().residential.floor_number).toBeNull();
  });

  it('keep a value without an entry, and store their first entry only when it is pressed', () => {
    const { store, record } = open(SALE, FLAT, changes.createChangeBuildingAgeAction(5));
    // The age strip ends at 30, so 45 has no entry. The strip falls back to marking "-", but must
    // not write that null over the stored 45.
    act(() => void store.dispatch(changes.createChangeBuildingAgeAction(45)));
    expect(marked('سن بنا (سال)').textContent).toBe('-');
    expect([record().estate.building_age, record().sale.ownership_percentage]).toEqual([45, null]);
    fireEvent.click(marked('تعداد دانگ قابل فروش'));
    // This strip has no placeholder and runs from 6 down, so 6 is marked while the record still
    // holds null. Pressing the marked entry is what stores it.
    expect(record().sale.ownership_percentage).toBe(6);
  });
});

describe('choices', () => {
  it('write goodwill as true or null, convertibility as true or false', () => {
    const { record } = open(RENT, STORE);
    tap('ملکیت');
    tap('قابل تبدیل به رهن');
    expect(record().commercial).toEqual({ is_goodwill: null, is_ownership: true });
    expect(record().rent).toMatchObject({ is_convertible_to_mortgage: true, is_convertible_to_rent: false });
  });

  it('ask whose the electricity is only once it has a phase', () => {
    const { record } = open(SALE, FLAT);
    const bars = () => screen.getAllByText('اشتراکی');
    // The two bars belong to gas and water; the one for electricity comes first on the page once a
    // phase is chosen.
    expect(bars()).toHaveLength(2);
    tap('سه فاز');
    fireEvent.click(bars()[0]);
    expect(record().properties.property_special_amenity_electricity_type?.id).toBe('SHARED');
    tap('سه فاز');
    expect(bars()).toHaveLength(2);
  });

  it('keep the flags of a stored construction contribution beside an amenity', () => {
    const stored = setPart.advertisement({ advertisement_type_id: 4, advertisement_type: 'construction_contribution' });
    const { record } = open(CONTRIBUTION, GARDEN, stored, setPart.garden({ has_garden_building: true }));
    const chips = within(screen.getByLabelText('برخی امکانات و مشخصات:'));
    expect(chips.getByRole('checkbox', { checked: true }).textContent).toContain('ساختما در باغ');
    fireEvent.click(chips.getAllByRole('checkbox')[0]);
    expect(record().garden.has_garden_building).toBe(true);
    expect(record().properties.property_general_amenities_partial).toHaveLength(1);
  });
});

test('a home is empty already or from a day of the Jalali calendar on, never both', async () => {
  // Only `Date` is faked, so real timers keep running for the awaited presses. Months count from
  // 0: this is 10 March 2024, in Esfand 1402, the month the calendar opens on.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 10) });
  const { record } = open(SALE, LAND);
  tap('تخلیه');
  tap('ثبت تاریخ تخلیه');
  await press('29 اسفند 1402', 'radio');
  await press('ماه بعد');
  await press('1 فروردین 1403', 'radio');
  // 1 Farvardin 1403 is 20 March 2024, the day after 29 Esfand 1402.
  expect(record().advertisement).toMatchObject({ is_empty: false, evacuation_date: '2024-03-20' });
  expect(isShown('1403/1/1')).toBe(true);
  tap('تخلیه');
  expect(record().advertisement).toMatchObject({ is_empty: true, evacuation_date: null });
});
