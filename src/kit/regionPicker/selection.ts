import { format } from '../../core/format';
import { ButtonDictionary } from '../../reference/dictionary';
import type { Region } from '../../reference/places/region';
import type { RegionActions } from './state';

export const isAmong = (regions: Region[], { id }: Region) => regions.some((region) => region.id === id);

export const toggleRegion = (actions: RegionActions, region: Region, isSelected: boolean) =>
  isSelected ? actions.deselectRegion(region) : actions.selectRegion(region);

/** The rows of the list. The selected regions are always on top, even if they don't match the search. */
export const withSelectedFirst = (loaded: Region[], selected: Region[]) => [
  ...[...selected].sort((a, b) => Number(a.name > b.name) - Number(a.name < b.name)),
  ...loaded.filter((region) => !isAmong(selected, region)),
];

/** The button under the picker. While the user can't go on, its text says why. */
export function getSubmitButton({ length }: Region[], maximum: number, hasDrawnArea = false) {
  if (hasDrawnArea || (length > 0 && length <= maximum)) {
    return { text: ButtonDictionary.store_and_continue.fa, isEnable: true };
  }
  const text = length
    ? format('حداکثر {0} محله را می توانید انتخاب کنید', maximum)
    : 'حداقل باید یک محله را انتخاب کنید';
  return { text, isEnable: false };
}
