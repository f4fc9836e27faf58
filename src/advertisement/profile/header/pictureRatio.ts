/** The height of a home's pictures, by the width of the screen. */
export const PICTURE_RATIO = 0.84;
