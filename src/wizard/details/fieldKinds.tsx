import type { TypedValue, TypingRules } from '../../kit/fields/text/typedValue';
import type { ChoiceField, CustomField, Field, OptionRow, TypedField } from '../../kit/fieldTable/types';
import { flagChoices } from '../../reference/choiceSets';
import { InterfaceDictionary } from '../../reference/dictionary';
import type { Bool, Num, Str } from '../../reference/values';
import {
  getGeneralButtonGroupData,
  getProperties,
  isPropertyAvailableWithEstateType,
} from '../../rules/advertisementFields';
import { AdvertisementLimits } from '../../rules/limits';
import * as changes from '../record/changes';
import { type FeatureList, listCategories } from '../record/features';
import { type Change, storedBy } from '../record/fieldValue';
import type { Parts } from '../record/parts';
import { hasField } from '../record/visibility';
import { NumberField } from './controls/NumberField';
import type { NumberSetEntry } from './numberSets';

type TextKey = keyof typeof InterfaceDictionary;
type Limit = Exclude<keyof typeof AdvertisementLimits, 'colors'>;
type Choice = ChoiceField<Parts>;

export const textOf = (key: TextKey) => InterfaceDictionary[key].fa;

const shownWhen = (rule: (record: Parts) => boolean, field: Field<Parts>): Field<Parts> => ({
  ...field,
  isShown: (record) => rule(record) && (field.isShown?.(record) ?? true),
});

/** A field that is shown if this kind of advertisement and estate has the key. */
export const showField = (key: string, field: Field<Parts>) => shownWhen((record) => hasField(record, key), field);

/** A field that is shown if the estate type can have the feature. */
export const showFieldByPropety = (title: string, field: Field<Parts>) =>
  shownWhen(({ estate }) => isPropertyAvailableWithEstateType(title, estate.estate_type_id), field);

export const strip = (
  title: TextKey,
  entries: NumberSetEntry[],
  change: Change<Num>,
  switchText?: string,
): CustomField<Parts> => ({
  control: 'custom',
  element: <NumberField titleText={textOf(title)} entries={entries} change={change} switchText={switchText} />,
});

const input = (title: TextKey, placeholder: TextKey, rules: TypedField<Parts>['input']) =>
  ({ control: 'text', title: textOf(title), input: { ...rules, placeholder: textOf(placeholder) } }) as const;

export const measure = (title: TextKey, placeholder: TextKey, limit: Limit, kind: TypingRules['measure'] = 'decimal') =>
  input(title, placeholder, { keyboardType: 'numeric', maxValue: AdvertisementLimits[limit], measure: kind });

export const money = (title: TextKey, placeholder: TextKey, limit: Limit) =>
  input(title, placeholder, { keyboardType: 'numeric', maxValue: AdvertisementLimits[limit], isMoney: true });

export const prose = (title: TextKey, placeholder: TextKey, limit: Limit) =>
  input(title, placeholder, { multiline: true, maxLength: AdvertisementLimits[limit] });

/** Shows the field that `change` sets, and stores the typed text in it, converted by `read`. */
export const typedInto = <Value extends string | Num>(change: Change<Value>, read: (typed: TypedValue) => Value) => ({
  text: storedBy(change),
  change: (typed: TypedValue) => change(read(typed)),
});

/** The whole number that a text begins with. */
export function wholeNumber(typed: TypedValue): Num {
  const number = Number.parseInt(String(typed), 10);
  return Number.isNaN(number) ? null : number;
}

export const positiveNumber = (typed: TypedValue): Num => wholeNumber(typed) || null;

/** A measure as it was typed, without a decimal mark at its end. */
export const decimalText = (typed: TypedValue) => (typeof typed === 'string' ? typed.replace(/\.$/, '') : typed);

/** Several choices, stored as the list of their ids. */
export const idsIn = <Id extends string | number>(change: Change<Id[]>): Pick<Choice, 'chosen' | 'choose'> => ({
  chosen: (record) => storedBy(change)(record) ?? [],
  choose: (ids) => change(ids as Id[]),
});

const listOf = <Item,>(item: Item | null | undefined) => (item == null ? [] : [item]);

/** One choice or none, stored as its id. */
export const idIn = <Id extends string | Num>(change: Change<Id>): Pick<Choice, 'isSingle' | 'chosen' | 'choose'> => ({
  isSingle: true,
  chosen: (record) => listOf(storedBy(change)(record)),
  choose: ([id = null]) => change(id as Id),
});

/** A bar of one choice or none, stored as its row. */
export const optionBar = (
  title: TextKey | null,
  options: (OptionRow & { id: string })[],
  change: Change<{ id: Str } | null>,
): Choice => ({
  control: 'segments',
  title: title ? textOf(title) : undefined,
  options,
  isSingle: true,
  chosen: (record) => listOf(storedBy(change)(record)?.id),
  choose: ([id]) => change(options.find((option) => option.id === id) ?? null),
});

/** An option for each flag. Every change writes all flags, with `off` for those that are not chosen. */
export const flagsIn = (flags: Record<string, Change<Bool>>, off: false | null) => ({
  chosen: (record: Parts) => Object.keys(flags).filter((id) => storedBy(flags[id])(record)),
  choose: (ids: unknown[]) => Object.entries(flags).map(([id, change]) => change(ids.includes(id) || off)),
});

/** The estate type's features of the list's category. A type that has none shows no field. */
export const showFieldByPropertyGroup = (
  control: Choice['control'],
  title: TextKey,
  change: Change<string[]> & { field: FeatureList },
): Choice => ({
  control,
  title: textOf(title),
  options: ({ estate }) => getProperties(estate.estate_type_id, listCategories[change.field]),
  ...idsIn(change),
});

const flags = flagsIn(
  {
    is_furnished: changes.createChangeIsFurnishedAction,
    is_rebuilt: changes.createChangeIsRebuiltAction,
    has_factory_building: changes.createChangeHasFactoryBuildingAction,
    has_garden_building: changes.createChangeHasGardenBuildingAction,
    is_swappable: changes.createChangeIsSwappableAction,
  },
  false,
);
const amenities = idsIn(changes.createChangePropertyGeneralAmenitiesPartialAction);

/** The general amenities and five flags from all over the record, as one group of chips. */
export const amenitiesAndFlags: Choice = {
  control: 'chips',
  title: textOf('some_amenities_and_properties'),
  options: ({ estate, advertisement }) =>
    getGeneralButtonGroupData(estate.estate_type_id, advertisement.advertisement_type_id),
  chosen: (record) => [...amenities.chosen(record), ...flags.chosen(record)],
  choose: (ids) =>
    [flags.choose(ids), amenities.choose(ids.filter((id) => !flagChoices.some((flag) => flag.id === id)))].flat(),
};
