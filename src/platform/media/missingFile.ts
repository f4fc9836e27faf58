/** The error of `fetch` when a picture of its form no longer exists: Android clears the cache when storage is low. */
export class MissingFile extends Error {}
