/*
 * Reads a request into an advertisement and refuses it, under the path of the field at fault, when
 * a value cannot be accepted. Plain fields have a reader in a table that readPart runs through;
 * fields that need a lookup, a check or a derived value are read apart. A new advertisement takes
 * the same way as an edit, with null put in for required keys that are missing so that the same
 * checks refuse them. Values are written as they are read, so after a throw the advertisement may
 * be half changed: pass a copy or one that is not stored yet.
 */
import type { Estate, PresaleTerms, RentTerms, SaleTerms } from '../../src/advertisement/types';
import { EstateTypePropertyCatalogue } from '../../src/reference/estates/estateTypeProperties';
import { AdvertisementTypeEstateTypes } from '../../src/reference/estates/typeRelations';
import type { AdvertisementPayload } from '../../src/wizard/types';
import { invalid } from '../http';
import { readPoint } from '../input/shapes';
import { type Body, day, flag, isRecord, number, numbers, record, text } from '../input/values';
import { advertisementTypesOf, applicationsOf, documentTypesOf, estateTypesOf, petsOf } from '../kinds';
import { regionsAt } from '../places/regions';
import type { StoredAdvertisement } from '../state';
import { publicPlace } from './publicPlace';

/** How each field of a record is read. A field without a reader would be dropped, so the compiler asks for all. */
type Readers<Fields> = Record<keyof Fields, (value: unknown) => unknown>;

type PartName = 'residential' | 'commercial' | 'factory' | 'garden';
/**
 * readEstate reads these itself, since they need a lookup or a check.
 */
type ReadWithChecks = 'estate_type' | 'location' | 'area' | 'applications' | 'document_type' | 'properties';
/**
 * Not taken from the request. The region, for one, follows from the location.
 */
type NeverSent = 'id' | 'region' | 'elevation' | 'files' | 'main_picture' | 'main_picture_id';

/**
 * A payload field has to be in this list, in Ignored or in ownFields, or the code does not
 * compile.
 */
type ReadApart = 'advertisement_type_id' | 'is_location_visible' | 'pet_ids' | 'status' | 'estate' | keyof typeof terms;
type Ignored = 'id' | 'advertisement_type' | 'max_number_of_pictures';

const ownFields = {
  description: text,
  is_empty: flag,
  evacuation_date: day,
} satisfies Readers<Omit<AdvertisementPayload, ReadApart | Ignored>>;

const estateFields = {
  address: text,
  land_area: number,
  land_ownership_area: number,
  width: number,
  height: number,
  street_width: number,
  number_of_owners: number,
  building_age: number,
  is_rebuilt: flag,
  has_build_allowance: flag,
  is_usable: flag,
} satisfies Readers<Omit<Estate, PartName | ReadWithChecks | NeverSent>>;

/**
 * Shared by sale and presale; the satisfies on terms checks it where it is spread in.
 */
const purchase = {
  total_price: number,
  is_installmentable: flag,
  payment_method: text,
  has_loan: flag,
  loan_amount: number,
  is_swappable: flag,
  is_furnished: flag,
  ownership_percentage: number,
};

const terms = {
  sale: { ...purchase, charge: number },
  presale: { ...purchase, delivery_date: day, progress_percentage: number },
  rent: {
    mortgage_fee: number,
    rent_fee: number,
    charge: number,
    is_convertible_to_rent: flag,
    is_convertible_to_mortgage: flag,
    is_furnished: flag,
    has_resident_owner: flag,
    max_number_of_residents: number,
  },
} satisfies { sale: Readers<SaleTerms>; presale: Readers<PresaleTerms>; rent: Readers<RentTerms> };

const propertyTypes = ['TRIPLEX', 'DUPLEX', 'FLAT'];

const parts = {
  residential: {
    number_of_bedrooms: number,
    number_of_beds: number,
    number_of_floors: number,
    number_of_units_per_floor: number,
    floor_number: number,
    // An unknown property type becomes null instead of refusing the request.
    property_type: (value: unknown) => (propertyTypes.includes(String(value)) ? value : null),
  },
  commercial: { is_goodwill: flag, is_ownership: flag },
  factory: { has_factory_building: flag, number_of_ceiling_areas: number, ceiling_area: number },
  garden: { has_garden_building: flag },
} satisfies { [Name in PartName]: Readers<NonNullable<Estate[Name]>> };

/** A part of the record: keys that were sent replace what is known, the others keep it or start as none. */
function readPart<Part extends object>(
  fields: Record<string, (value: unknown) => unknown>,
  value: unknown,
  known: Part | null,
) {
  // Anything but a record, null included, clears the part.
  if (!isRecord(value)) return null;
  // Walks the table, not the request, so unknown keys are ignored. With 2 beds known and only
  // floor_number 4 sent, the result has 2 beds, floor 4 and null for the fields that were never
  // known.
  const read = Object.entries(fields).map(([key, as]) => [
    key,
    value[key] === undefined ? ((known as Body | null)?.[key] ?? null) : as(value[key]),
  ]);
  return Object.fromEntries(read) as Part;
}

/**
 * Builds the whole list anew from what the catalogue offers for the estate type. Titles that the
 * type does not offer are dropped, and the order, ids and categories come from the catalogue, not
 * from the request.
 */
function readProperties(value: unknown, estateTypeId: number): Estate['properties'] {
  const wanted = record(value);
  const offered = EstateTypePropertyCatalogue.find(({ id }) => id === estateTypeId)?.properties ?? [];
  return offered
    .filter(({ title }) => wanted[title] !== undefined)
    .map(({ id, title, category, data_type }) => {
      const given = record(wanted[title]);
      // Any other access value is stored as null.
      const access = given.access === 'PRIVATE' || given.access === 'SHARED' ? given.access : null;
      return { id, title, category, data_type, pivot: { number: number(given.number), access } };
    });
}

function readEstate(values: Body, estate: Estate) {
  if (values.estate_type_id !== undefined) {
    // null or an unreadable id is looked up as 0, so it is refused unless a type has that id.
    const [type] = estateTypesOf([number(values.estate_type_id) ?? 0]);
    if (!type) throw invalid({ 'estate.estate_type_id': 'لطفا نوع ملک را انتخاب کنید.' });
    estate.estate_type = type;
  }
  // A location can be replaced but not cleared, since a point that cannot be read is refused. The
  // region is the last that regionsAt lists for the point, or null where there is none.
  if (values.location !== undefined) {
    estate.location = readPoint(values.location);
    if (!estate.location) throw invalid({ 'estate.location': 'لطفا موقعیت ملک را روی نقشه مشخص کنید.' });
    estate.region = regionsAt(estate.location).at(-1) ?? null;
  }
  if (values.area !== undefined) {
    const area = number(values.area);
    // Some stored homes have no area, and an edit of their address sends that back.
    if (area === null || area < 0) throw invalid({ 'estate.area': 'متراژ صحیح نیست.' });
    estate.area = area;
  }
  if (values.application_ids !== undefined) estate.applications = applicationsOf(numbers(values.application_ids));
  if (values.document_type_id !== undefined) {
    estate.document_type = documentTypesOf([number(values.document_type_id) ?? 0])[0] ?? null;
  }
  // readPart returns only the keys of estateFields, so the type, location and area set above are
  // not touched.
  Object.assign(estate, readPart(estateFields, values, estate));
  for (const key of ['residential', 'commercial', 'factory', 'garden'] as const) {
    if (values[key] === undefined) continue;
    // A stored part may be cleared or replaced. One that is not stored yet is added only if some
    // value is not null: a lone false is an answer and is kept, while a garden holding only null
    // is not.
    const part = readPart(parts[key], values[key], estate[key]);
    // A part that says nothing is not stored.
    if (estate[key] || Object.values(part ?? {}).some((value) => value !== null))
      Object.assign(estate, { [key]: part });
  }
  // Has to come after the type is read, because the type decides which properties are offered.
  if (values.properties !== undefined) estate.properties = readProperties(values.properties, estate.estate_type.id);
}

const amounts = ['total_price', 'loan_amount', 'charge', 'mortgage_fee', 'rent_fee'];

function checkAmounts(values: Body) {
  for (const kind of Object.keys(terms)) {
    // Looks at the values as sent, for all three kinds, even those that do not fit the
    // advertisement's type. A missing amount counts as 0 and passes; a charge of -5 under sale is
    // refused as sale.charge.
    const negative = amounts.find((key) => (number(record(values[kind])[key]) ?? 0) < 0);
    if (negative) throw invalid({ [`${kind}.${negative}`]: 'مبلغ نمی‌تواند منفی باشد.' });
  }
}

/** What the app sends as it was typed, by its path, with the name that the user knows it by. */
const typedNumbers = {
  'estate.land_area': 'مساحت زمین',
  'estate.land_ownership_area': 'مقدار قدرالسهم',
  'estate.factory.ceiling_area': 'مساحت فضای مسقف',
  'sale.loan_amount': 'مبلغ وام',
  'presale.loan_amount': 'مبلغ وام',
};

function checkTypedNumbers(values: Body) {
  for (const [path, name] of Object.entries(typedNumbers)) {
    // Follows the path one key at a time, so estate.factory.ceiling_area goes through estate and
    // factory.
    const typed = text(path.split('.').reduce<unknown>((part, key) => record(part)[key], values));
    // Text that is no number becomes -1 here and is refused like a negative one. The readers alone
    // would turn it into null and lose what the user typed without a word. An empty field, read as
    // null, passes.
    if (typed !== null && (number(typed) ?? -1) < 0) throw invalid({ [path]: `${name} صحیح نیست.` });
  }
}

/**
 * Checks the pair as it stands after reading, so changing just one of the two types is checked as
 * well. An advertisement type that is not in the relations accepts any estate type.
 */
function checkEstateType({ advertisement_type: kind, estate }: StoredAdvertisement) {
  const offered = AdvertisementTypeEstateTypes.find(({ id }) => id === kind.id)?.estate_types;
  if (offered && !offered.some(({ id }) => id === estate.estate_type.id)) {
    throw invalid({ 'estate.estate_type_id': 'این نوع ملک را نمی‌توان با این نوع آگهی ثبت کرد.' });
  }
}

/** Puts into an advertisement what was sent: null replaces, a missing key changes nothing. */
export function readAdvertisement(values: Body, advertisement: StoredAdvertisement) {
  if (values.advertisement_type_id !== undefined) {
    const [type] = advertisementTypesOf([number(values.advertisement_type_id) ?? 0]);
    if (!type) throw invalid({ advertisement_type_id: 'لطفا نوع آگهی را انتخاب کنید.' });
    advertisement.advertisement_type = type;
  }
  readEstate(record(values.estate), advertisement.estate);
  checkEstateType(advertisement);
  checkAmounts(values);
  checkTypedNumbers(values);
  for (const key of ['sale', 'presale', 'rent'] as const) {
    // Only the terms whose key equals the type's title are kept. When a sale becomes a rent, the
    // old sale terms turn to null even if the request does not mention them, and sale terms sent
    // with a rent are dropped.
    const isOfType = advertisement.advertisement_type.title === key;
    const part = values[key] === undefined ? advertisement[key] : readPart(terms[key], values[key], advertisement[key]);
    Object.assign(advertisement, { [key]: isOfType ? part : null });
  }
  Object.assign(advertisement, readPart(ownFields, values, advertisement));
  if (values.pet_ids !== undefined) advertisement.allowed_pets = petsOf(numbers(values.pet_ids));
  if (values.is_location_visible !== undefined) {
    // null or an unreadable value means visible.
    advertisement.is_location_visible = flag(values.is_location_visible) ?? true;
  }
  const { id, estate, is_location_visible } = advertisement;
  // Worked out on each read, after the location and the visibility, because a change in either
  // gives another public place.
  advertisement.public_location = publicPlace(id, estate.location, is_location_visible);
}

/** Like an edit, but what every advertisement needs may not be left out. */
export function readNewAdvertisement(values: Body, advertisement: StoredAdvertisement) {
  // The nulls stand first so that sent values replace them. A null counts as sent, so a missing
  // area reaches the check in readEstate, where an edit would have skipped it.
  const estate = { estate_type_id: null, location: null, area: null, ...record(values.estate) };
  readAdvertisement({ advertisement_type_id: null, ...values, estate }, advertisement);
  const { advertisement_type: kind, sale, presale, rent } = advertisement;
  if (!advertisement.estate.applications.length) {
    throw invalid({ 'estate.application_ids': 'لطفا نوع کاربری ملک را انتخاب کنید.' });
  }
  // Types other than sale, presale and rent need no price. For a rent the deposit is what counts,
  // so a rent_fee alone is not enough, while a mortgage_fee of 0 is accepted because only null is
  // missing.
  if (kind.title in terms && (sale?.total_price ?? presale?.total_price ?? rent?.mortgage_fee ?? null) === null) {
    throw invalid({ [kind.title]: 'لطفا قیمت را وارد کنید.' });
  }
}
