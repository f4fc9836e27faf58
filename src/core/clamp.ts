/** The value, or the nearer bound where it lies outside them. */
export const clamp = (lowest: number, value: number, highest: number) => Math.max(lowest, Math.min(highest, value));
