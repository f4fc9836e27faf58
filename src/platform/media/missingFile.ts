/** What `fetch` rejects with when a picture of its form is gone: Android empties the cache when it needs the room. */
export class MissingFile extends Error {}
