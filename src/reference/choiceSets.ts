/*
 * Builds small sets of choices whose labels come from the interface dictionary, so that their
 * texts are not written twice.
 */
import { InterfaceDictionary } from './dictionary';

/**
 * Makes a misspelt text key a compile error.
 */
type TextKey = keyof typeof InterfaceDictionary;

/**
 * The generic `Id` keeps the literal type of each id instead of widening it to string.
 */
const choice = <Id extends string>(id: Id, text: TextKey) => ({ id, title: id, dictionary: InterfaceDictionary[text] });

/** Choices whose ids are the keys of their texts. */
const choices = <Id extends TextKey>(...ids: Id[]) => ids.map((id) => choice(id, id));

export const electricityTypes = choices('special_amenity_1phase_electricity', 'special_amenity_3phase_electricity');
/**
 * These ids differ from their text keys, 'PRIVATE' from 'private', so `choices` can't build them.
 */
export const privateOrSharedDataType = [choice('PRIVATE', 'private'), choice('SHARED', 'shared')];
export const convertibleDataType = choices('is_convertible_to_mortgage', 'is_convertible_to_rent');
export const propertyDataType = [choice('TRIPLEX', 'triplex'), choice('DUPLEX', 'duplex'), choice('FLAT', 'flat')];
export const goodwillDataType = choices('goodwill', 'ownership');
export const wallPlugsDataType = choices('general_amenity_wallpaper', 'general_amenity_painted');

/** The flags of an advertisement that are offered among its general amenities. */
export const flagChoices = choices(
  'is_furnished',
  'is_rebuilt',
  'has_factory_building',
  'has_garden_building',
  'is_swappable',
);
