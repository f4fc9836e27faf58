const saves = new Map<number, Promise<unknown>>();

/** Ends with the saves of a home that are on their way. Until then the server may still answer with an older copy. */
export const savesOf = (id: number) => saves.get(id);

export function addSave<Result>(id: number, save: Promise<Result>): Promise<Result> {
  saves.set(id, Promise.all([saves.get(id), save]));
  return save;
}
