/**
 * Pictures that are made, not drawn one by one.
 * `variants` recolours a drawing of `assets/pictures`: each entry sets its `var(--name)` values.
 * `shapes` are single-coloured shapes of `assets/icons` or @mdi/svg: the shape, its size in points and its colour.
 */
import { colors } from '../../src/kit/theme/colors.ts';

const { purple, blue, red, yellow, green, dark, gray, lightGray, white } = colors;
/**
 * The body of a chosen pin, and the shade of the tabs that aren't active.
 */
const ink = '#3B4256';

/**
 * The keys are the names in `var(--name)`, without the dashes.
 */
type Values = Record<string, string>;

/** The map pins: three kinds, plain or special, each as it is, seen already, and chosen. */
function pins(): Record<string, Values> {
  const kinds = {
    sale: { colour: purple, pale: '#DCD7FF' },
    rent: { colour: blue, pale: '#C9ECFF' },
    construction: { colour: red, pale: '#FFD3DE' },
  };
  const all: Record<string, Values> = {};
  for (const [kind, { colour, pale }] of Object.entries(kinds)) {
    // The kind is also the name of a value in the drawing, so a key of `kinds` has to match it.
    // Only this kind's value becomes `inline`; those of the other kinds stay unset and take the
    // drawing's default, or `none` from `fill` where there is no default.
    const glyph = { [kind]: 'inline' };
    const modes = {
      normal: { body: colour, rim: white, glyph: white },
      seen: { body: pale, rim: colour, glyph: colour },
      active: { body: ink, rim: colour, glyph: white },
    };
    for (const [mode, values] of Object.entries(modes)) {
      // These are listed under `pin`, so `sale-seen` ends as the picture `pin-sale-seen`. Three
      // kinds in three modes, plain and special, make 18 pictures.
      all[`${kind}-${mode}`] = { ...glyph, ...values };
      all[`${kind}-special-${mode}`] = { ...glyph, ...values, special: 'inline' };
    }
  }
  return all;
}

/**
 * Two drawings take these, so a tier added here gives two more pictures.
 */
const tiers = {
  basic: { main: green, deep: '#129127', light: '#8FE39C' },
  pro: { main: purple, deep: '#5A47D6', light: '#C5BBFF' },
  gold: { main: yellow, deep: '#E08A0B', light: '#FFDD9B' },
};

/**
 * A key has to be the name of an SVG in `assets/pictures`. A drawing listed here gives only its
 * variants, and no picture under its bare name.
 */
export const variants: Record<string, Record<string, Values>> = {
  pin: pins(),
  crown: tiers,
  'tier-badge': tiers,
};

/**
 * The key becomes the file's name and, in camel case, the name that the code imports:
 * `tab-add-active` gives `tabAddActive`. The prefix `tab-` also puts a picture into
 * `firstDrawings.ts`. A key that equals the name of a drawn picture replaces that picture.
 */
export const shapes: Record<string, [shape: string, size: number, colour: string]> = {
  'tab-search-active': ['map-search', 24, purple],
  'tab-search-inactive': ['map-search-outline', 24, ink],
  'tab-add-active': ['plus-circle', 24, purple],
  'tab-add-inactive': ['plus-circle-outline', 24, ink],
  'tab-matching-active': ['home-heart', 24, purple],
  'tab-matching-inactive': ['home-heart-outline', 24, ink],
  'tab-profile-active': ['account', 24, purple],
  'tab-profile-inactive': ['account-outline', 24, ink],
  bell: ['bell', 20, white],
  home: ['home-variant', 20, white],
  trash: ['trash-can-outline', 20, dark],
  sort: ['sort-variant', 20, dark],
  eye: ['eye-outline', 20, gray],
  'input-profile': ['account-outline', 20, gray],
  'input-key': ['key-outline', 20, gray],
  'input-mobile': ['cellphone', 20, gray],
  'fill-pin': ['map-marker', 20, gray],
  'current-location': ['crosshairs-gps', 22, blue],
  'current-location-arrow': ['navigation-variant', 22, blue],
  'star-full': ['star', 16, yellow],
  'star-empty': ['star', 16, lightGray],
  'thumbs-up-gray': ['thumb-up', 18, gray],
  'thumbs-up-red': ['thumb-up', 18, red],
  'thumbs-up-large-white': ['thumb-up', 22, white],
  'thumbs-up-large-gray': ['thumb-up', 22, dark],
  'thumbs-down-gray': ['thumb-down', 20, '#8895A6'],
  'thumbs-down-white': ['thumb-down', 20, white],
  'request-pause': ['pause-circle-outline', 26, dark],
  'request-play': ['play-circle-outline', 26, blue],
  'request-eye': ['eye', 18, gray],
  'filter-liked': ['heart-outline', 24, gray],
  'filter-liked-active': ['heart', 24, '#EE4957'],
  'filter-disliked': ['thumb-down-outline', 24, gray],
  'filter-disliked-active': ['thumb-down', 24, dark],
  plus: ['plus-circle', 26, blue],
  'blue-verified': ['check-decagram', 16, blue],
  'request-crown-small': ['crown', 16, yellow],
  'request-no-image': ['image-off-outline', 52, white],
  minus: ['minus-circle', 26, gray],
};
