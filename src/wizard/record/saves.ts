const saves = new Map<number, Promise<unknown>>();

/** Ends once the saves of a home that are on their way have ended. Before that, its newest copy is not yet to be had. */
export const savesOf = (id: number) => saves.get(id);

export function addSave<Result>(id: number, save: Promise<Result>): Promise<Result> {
  saves.set(id, Promise.all([saves.get(id), save]));
  return save;
}
