/** In milliseconds: how long any call may take. */
export const TIME_LIMIT = 31_000;
