/** Returns a function that loads the key once. After a failure, its next call tries again. */
export function keptKey<Key>(load: () => Promise<Key>) {
  let key: Promise<Key> | undefined;
  return () => {
    key ??= load().catch((error) => {
      key = undefined;
      throw error;
    });
    return key;
  };
}
