/** Works a value out when it is first asked for: the server starts sooner, and a test pays only for what it uses. */
export function once<T>(make: () => T): () => T {
  let made: { value: T } | undefined;
  return () => {
    made ??= { value: make() };
    return made.value;
  };
}
