/** A phone has its map library at hand. */
export function preloadMap(): void {}
