/**
 * Joins the time in base 36 with up to five random characters, in capitals, so two ids of the same
 * millisecond differ only by the random end.
 */
export const generateUniqId = () => (Date.now().toString(36) + Math.random().toString(36).slice(2, 7)).toUpperCase();
