import type { Num } from '../../reference/values';

export interface NumberSetEntry {
  /** The value to store. The placeholder stores null, and "+10" stores 10. */
  key: Num;
  value: string;
  /** The entry that the field's switch chooses. */
  isSwitchSelectedItem?: true;
}

interface SetOptions {
  /** The placeholder "-" is inserted before this number: by default before the first, with null nowhere. */
  placeholderAt?: Num;
  /** The last entry reads "+N". */
  isOpenEnded?: boolean;
  step?: number;
  switchAt?: number;
}

function buildNumberSet(from: number, to: number, options: SetOptions = {}) {
  const { placeholderAt = from, isOpenEnded = true, step = 1, switchAt } = options;
  const entries: NumberSetEntry[] = [];
  for (let key = from; key <= to; key += step) {
    if (key === placeholderAt) entries.push({ key: null, value: '-' });
    const value = key === to && isOpenEnded ? `+${key}` : String(key);
    entries.push({ key, value, ...(key === switchAt && { isSwitchSelectedItem: true }) });
  }
  return entries;
}

const upToFive = () => buildNumberSet(1, 5);

export const getNumberOfBedroomsSet = () => buildNumberSet(0, 10);
export const getNumberOfOwnersSet = () => buildNumberSet(0, 6, { placeholderAt: null });
export const getNumberOfTelephoneLinesSet = getNumberOfOwnersSet;
export const getMaxNumberOfResidentsSet = () => buildNumberSet(1, 6);
export const getProgressPercentagesSet = () => buildNumberSet(5, 100, { step: 5, isOpenEnded: false });
export const getFloorNumbersSet = () => buildNumberSet(-3, 30, { placeholderAt: 0, switchAt: 0 });
export const getNumberOfFloorsSet = () => buildNumberSet(1, 100);
export const getBuildingAgeSet = () => buildNumberSet(0, 30, { isOpenEnded: false });
export const getNumberOfUnitsPerFloorSet = upToFive;
export const getNumberOfElevatorsSet = upToFive;
export const getNumberOfBathroomsSet = upToFive;
export const getNumberOfParkingsSet = upToFive;
export const getNumberOfKitchensSet = upToFive;
export const getNumberOfMasterRoomsSet = upToFive;
export const getNumberOfPersianBathsSet = upToFive;
export const getNumberOfForeignBathsSet = upToFive;
export const getNumberOfCeilingAreasSet = upToFive;
export const getWidthsSet = () => buildNumberSet(1, 50);
export const getStreetWidthsSet = getWidthsSet;
export const getHeightsSet = () => buildNumberSet(2, 4, { step: 0.5 });

/** How many of an estate's six shares are for sale, from all of them down. */
export const getOwnershipPercentageSet = () =>
  buildNumberSet(0.5, 6, { step: 0.5, placeholderAt: null, isOpenEnded: false }).reverse();
