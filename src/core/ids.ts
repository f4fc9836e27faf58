/** The id that a text from outside names: the digits before any "?" or "#", or nothing. */
export function readId(text: unknown): number | null {
  const digits = /^\d+(?=$|[?#])/.exec(String(text ?? ''))?.[0];
  const id = Number(digits);
  return digits && Number.isSafeInteger(id) && id > 0 ? id : null;
}
