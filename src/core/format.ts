/** Fills "{0}", "{1}" ... with the arguments; a placeholder without an argument stays. */
export function format(text: string, ...args: unknown[]): string {
  return text.replace(/\{(0|[1-9]\d*)\}/g, (placeholder, position) =>
    args[Number(position)] === undefined ? placeholder : String(args[Number(position)]),
  );
}
