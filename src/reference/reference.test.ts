/*
 * Guards the reference tables against slips in editing that the types cannot catch: a lost row, a
 * doubled title, a vanished invisible character or a relation that holds in one direction alone.
 * Most expectations are exact counts and ids, so a deliberate change to a table needs its number
 * changed here as well. Tables built from others are checked by their results.
 */
import { describe, expect, it } from 'vitest';
import { ButtonDictionary, InterfaceDictionary } from './dictionary';
import { AdvertisementTypeCatalogue, AdvertisementTypeList } from './estates/advertisementTypes';
import { ApplicationCatalogue } from './estates/applications';
import { DocumentTypeCatalogue } from './estates/documentTypes';
import { EstateTypePropertyCatalogue } from './estates/estateTypeProperties';
import { EstateTypeCatalogue } from './estates/estateTypes';
import { PropertyCatalogue, PropertyCategoryLabels, propertiesCategories } from './estates/properties';
import { AdvertisementTypeEstateTypes, ApplicationEstateTypes, EstateTypeApplications } from './estates/typeRelations';
import { data } from './exploreData';
import { strings } from './exploreTexts';
import { cityShortcuts, MajorCityCatalogue } from './places/majorCities';
import { RegionCatalogue } from './places/regions';
import { ReportItemCatalogue } from './reportReasons';
import { checkFieldByRequestAndEstateType, RequestTypeFieldMap } from './requestFields';

/**
 * A Set drops repeated values, so its size falls below the length as soon as one occurs twice.
 */
const unique = (values: unknown[]) => new Set(values).size === values.length;
const count = <Row>(rows: Row[], test: (row: Row) => boolean) => rows.filter(test).length;
const ids = (rows: { id: number }[]) => rows.map(({ id }) => id);

// Each row holds a name for the test's title, the table and its expected length.
it.each([
  ['features', PropertyCatalogue, 149],
  ['estate types', EstateTypeCatalogue, 16],
  ['applications', ApplicationCatalogue, 12],
  ['document types', DocumentTypeCatalogue, 12],
  ['advertisement types', AdvertisementTypeList, 5],
  ['report reasons', ReportItemCatalogue, 23],
])('the %s are numbered from 1 without gaps, each title once, all with a label', (_, rows, length) => {
  // Compares with 1, 2, 3 up to the length, so this one line catches gaps, repeated ids, a wrong
  // order and a wrong count.
  expect(ids(rows)).toEqual(Array.from({ length }, (_, i) => i + 1));
  expect(unique(rows.map(({ title }) => title))).toBe(true);
  expect(rows.every(({ title, dictionary }) => dictionary.key === title && dictionary.fa)).toBe(true);
});

describe('texts', () => {
  it('are complete', () => {
    expect(Object.keys(InterfaceDictionary)).toHaveLength(162);
    expect(Object.keys(ButtonDictionary)).toHaveLength(4);
    expect(PropertyCategoryLabels).toHaveLength(14);
    // Merging the two dictionaries lets one pass find an empty Persian text in either.
    expect(Object.values({ ...InterfaceDictionary, ...ButtonDictionary }).every(({ fa }) => fa)).toBe(true);
    expect(Object.values(strings).every(Boolean)).toBe(true);
  });

  // Trailing and doubled spaces, line breaks and direction marks are easily lost when a text is
  // retyped or reformatted, and the loss does not show on screen. Patterns and escapes make them
  // visible here.
  it('keep their invisible characters', () => {
    const region = (id: number) => RegionCatalogue.find((row) => row.id === id)!.name;
    expect(InterfaceDictionary.found_no_advertisement.fa.split('\n')).toHaveLength(2);
    expect(InterfaceDictionary.advertisement_description_placeholder.fa.split('\n')).toHaveLength(2);
    // Exactly one space must follow the last visible character; a second one would fail too.
    expect(InterfaceDictionary.choose_special_amenities.fa).toMatch(/\S $/);
    expect(InterfaceDictionary.search_keywords_input_placeholder.fa).toMatch(/\S $/);
    expect(InterfaceDictionary.fill_land_area.fa).toMatch(/\S {2}\S/);
    // Places count from 0, so this is document type 8, whose label begins with a space.
    expect(DocumentTypeCatalogue[7].dictionary.fa).toMatch(/^ \S/);
    expect(ReportItemCatalogue[4].dictionary.fa).toMatch(/\S {2}\S/);
    expect(strings.search_keywords_input_placeholder).toMatch(/\S $/);
    expect(strings.logout_confirm).toMatch(/\u200c؟$/);
    expect(strings.invalid_characters).toContain('نام\u200cخانوادگی');
    expect(region(1)).toBe('بوشهر\u200e');
    expect(region(2)).toBe('\u200fهرمزگان\u200e');
    expect(region(57)).toContain(' \u200cشهر');
    expect(count(RegionCatalogue, ({ name }) => name.endsWith('\u200e'))).toBe(22);
  });
});

it('gives every feature its category and what is asked about it', () => {
  const categories: string[] = Object.values(propertiesCategories);
  expect(categories).toHaveLength(16);
  // No category may stand empty: each needs at least one feature that names it.
  expect(categories.every((category) => PropertyCatalogue.some((row) => row.category === category))).toBe(true);
  expect(count(PropertyCatalogue, (row) => row.luxury_percentage === 0)).toBe(93);
  expect(count(PropertyCatalogue, (row) => row.data_type === 'NUMBER')).toBe(11);
  expect(count(PropertyCatalogue, (row) => row.data_type === 'ACCESS')).toBe(4);
  expect(count(PropertyCatalogue, (row) => row.request_status === 'NOT_AVAILABLE')).toBe(20);
  expect(count(PropertyCatalogue, (row) => row.request_status === 'HAS_DATA_TYPE')).toBe(3);
});

describe('the features of an estate type', () => {
  // The title must exist; a misspelt one throws here and does not pass as an empty list.
  const featuresOf = (title: string) => EstateTypePropertyCatalogue.find((row) => row.title === title)!.properties;
  const titlesOf = (title: string) => featuresOf(title).map((feature) => feature.title);

  it('make sense for it', () => {
    expect(titlesOf('apartment')).toHaveLength(145);
    expect(titlesOf('vila')).toHaveLength(140);
    expect(titlesOf('apartment')).toContain('special_amenity_elevator');
    expect(titlesOf('vila')).not.toContain('special_amenity_elevator');
    expect(titlesOf('land')).not.toContain('special_amenity_elevator');
    expect(titlesOf('warehouse')).not.toContain('special_amenity_master_room');
  });

  // Feature 150 is not among the 149 of the catalogue; its place is between 98 and 99.
  it('stand in the order of the catalogue, with one cabinet more behind the others', () => {
    for (const { properties } of EstateTypePropertyCatalogue) {
      // Giving 150 the value 98.5 turns its special place into plain ascending order.
      const places = ids(properties).map((id) => (id === 150 ? 98.5 : id));
      // The copy matters: sort works in place, and without it the list would be compared with
      // itself and always pass. The comparator matters too, since the default order is by text,
      // with 10 before 2.
      expect(places).toEqual([...places].sort((a, b) => a - b));
      expect(properties.length).toBeGreaterThan(10);
    }
  });

  // Both labels are read from feature 128. If the apartment's label were written into the shared
  // entry, the second expectation would find it in the catalogue.
  it('label the view of an apartment in their own way, and leave the catalogue as it is', () => {
    const jungle = (rows: typeof PropertyCatalogue) => rows.find(({ id }) => id === 128)!.dictionary.fa;
    expect(jungle(featuresOf('apartment'))).toBe('جنگلی');
    expect(jungle(PropertyCatalogue)).toBe('جنگل');
  });
});

it('relates estate types and applications equally in both directions', () => {
  const offered = Object.fromEntries(AdvertisementTypeEstateTypes.map((row) => [row.title, ids(row.estate_types)]));
  // The ids 6, 7 and 8, land, old and garden, are missing here and are exactly those of the next
  // line.
  expect(offered.presale).toEqual([1, 2, 3, 4, 5, 9, 10, 11, 12, 13, 14, 15, 16]);
  expect(offered.construction_contribution).toEqual([6, 7, 8]);
  // This type has no rule of its own and so gets all sixteen.
  expect(offered.investment_advice).toHaveLength(16);
  // Each relation becomes a text of estate type id and application id, such as "12 10" for
  // livestock.
  const pairs = EstateTypeApplications.flatMap((row) => row.applications.map(({ id }) => `${row.id} ${id}`));
  // The ids are swapped back into the same order, estate type first, so that both lists hold equal
  // texts.
  const back = ApplicationEstateTypes.flatMap((row) => row.estate_types.map(({ id }) => `${id} ${row.id}`));
  expect(pairs).toHaveLength(104);
  // One list runs by estate type and the other by application, so they are sorted before
  // comparing; any order will do, if it is the same for both.
  expect(back.sort()).toEqual(pairs.sort());
  // Index 9 is application 10.
  expect(ids(ApplicationEstateTypes[9].estate_types)).toEqual([6, 9, 12]);
});

describe('the fields of a buyer request', () => {
  it('are as many as each type needs', () => {
    const lengths = RequestTypeFieldMap.map((row) => row.estate_types.map((type) => type.requestFieldMap.length));
    // The rows are PURCHASE, PREPURCHASE and RENT, the columns estate types 1 to 16. The first
    // number, 26, is 15 common fields, 4 on price, 2 on building age and 5 single ones that an
    // apartment has.
    expect(lengths).toEqual([
      [26, 25, 24, 24, 26, 19, 24, 19, 24, 21, 25, 21, 23, 21, 25, 24],
      [24, 23, 22, 22, 24, 19, 22, 19, 22, 19, 23, 19, 21, 19, 23, 22],
      [30, 29, 28, 26, 29, 21, 27, 21, 27, 23, 28, 23, 25, 23, 28, 26],
    ]);
  });

  // One fitting estate type is enough, as [1, 4] shows: is_goodwill belongs to 4 alone. The later
  // rows give false for no estate types, a wrong case, an unknown id, no request type and a name
  // that is no field.
  it.each([
    ['price_min', 'RENT', [1], false],
    ['price_min', 'PREPURCHASE', [1], true],
    ['building_age_min', 'PURCHASE', [6], false],
    ['is_goodwill', 'PURCHASE', [1, 4], true],
    ['number_of_residents', 'RENT', [5], false],
    ['area_min', 'PURCHASE', [], false],
    ['area_min', 'purchase', [1], false],
    ['area_min', 'RENT', [17], false],
    ['area_min', null, [1], false],
    ['id', 'RENT', [1], false],
  ])('%s for %s and estate types %j: %s', (field, type, estateTypeIds, expected) => {
    expect(checkFieldByRequestAndEstateType(field, type, estateTypeIds)).toBe(expected);
  });
});

it('places every region in another, and knows the cities that addresses name', () => {
  // Repeated ids would overwrite each other in this map, hence the check for uniqueness that
  // follows.
  const parents = new Map(RegionCatalogue.map((row) => [row.id, row]));
  expect(unique(ids(RegionCatalogue))).toBe(true);
  expect(count(RegionCatalogue, ({ type }) => type === 'PROVINCE')).toBe(31);
  expect(count(RegionCatalogue, ({ type }) => type === 'COUNTY')).toBe(83);
  for (const { type, parent_id } of RegionCatalogue) {
    // Without a parent the region must itself be a province; otherwise its parent must be one. A
    // parent_id that leads nowhere gives undefined and fails as well.
    expect(parent_id === null ? type : parents.get(parent_id)?.type).toBe('PROVINCE');
  }
  for (const { id } of [...MajorCityCatalogue, ...cityShortcuts]) expect(parents.get(id)?.type).toBe('CITY');
});

it('keeps the differences between the tables of the search tab and the others', () => {
  const { advertisementTypes, numberOfBedrooms, properties } = data;
  // Presale is missing from the filters.
  expect(ids(advertisementTypes.filters)).toEqual([1, 2, 4]);
  expect(advertisementTypes.data[3].title).toBe('construction-contribution');
  // The two tables differ in their third row: hidden in the catalogue, visible in the list.
  expect(AdvertisementTypeCatalogue.map((row) => row.is_visible)).toEqual([1, 1, 0, 1, 0]);
  expect(AdvertisementTypeList.map((row) => row.is_visible)).toEqual([1, 1, 1, 1, 0]);
  expect(numberOfBedrooms.map(({ fa }) => fa)).toEqual(['0', '1', '2', '3', '4', '+5']);
  // The order counts too: en and fa come last, and description and dictionary are gone.
  expect(Object.keys(properties[0])).toEqual([
    'id',
    'title',
    'luxury_percentage',
    'data_type',
    'category',
    'request_status',
    'en',
    'fa',
  ]);
});
