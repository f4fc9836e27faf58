/** The id at the start of a text from outside: its digits, which only "?" or "#" may follow. Otherwise null. */
export function readId(text: unknown): number | null {
  const digits = /^\d+(?=$|[?#])/.exec(String(text ?? ''))?.[0];
  const id = Number(digits);
  return digits && Number.isSafeInteger(id) && id > 0 ? id : null;
}

export const idOf = <Row extends { id?: unknown }>({ id }: Row): Row['id'] => id;

/** The ids of a list that the server may have left out. */
export const idsOf = (rows: { id: number }[] | null | undefined) => (rows ?? []).map(idOf);
