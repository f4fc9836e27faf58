/**
 * Removes from a new JavaScript context what Node has but the phone's engine lacks. Neither TypeScript nor the browser
 * would notice its use, and Babel adds no polyfills.
 */
export const TRIM_TO_HERMES = `{
  const keepOnly = (object, names) => {
    for (const name of Object.getOwnPropertyNames(object)) if (!names.includes(name)) delete object[name];
  };
  keepOnly(Intl, ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales']);
  for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat]) {
    keepOnly(prototype, ['constructor', 'format', 'formatToParts', 'resolvedOptions']);
  }
  // The helpers of iterators: map, filter, toArray and the others.
  keepOnly(Object.getPrototypeOf(Object.getPrototypeOf([].values())), []);
  delete Array.prototype.toSorted;
  for (const name of ['Atomics', 'Iterator', 'SharedArrayBuffer', 'WebAssembly']) delete globalThis[name];
}`;
