/** The palette of the explore screens, the camera view and everything new. */
export const colors = {
  transparent: '#00000000',
  purple: '#7B67FF',
  gray: '#B7C5D5',
  lightGray: '#D3DBE5',
  blue: '#1FB6FF',
  lightBlue: '#D6EAFF',
  white: '#FFF',
  black: '#000',
  green: '#19B933',
  red: '#FF3366',
  darkRed: '#ED344E',
  dark: '#6E7688',
  orange: '#F7923A',
  yellow: '#FAA928',
  // Maps use it as a fill colour, and the phone's map may not support the alpha of a hex colour.
  transparentBlue: 'rgba(31,182,255,0.2)',
  transparentBlack: '#00000033',
  transparentGray: '#00000066',
} as const;

/** Ribbons, price markers and filter chips of the explore screens. Both spellings of the contribution are in use. */
const typeColors: Record<string, string> = {
  sale: colors.purple,
  presale: colors.purple,
  rent: colors.blue,
  construction_contribution: colors.red,
  'construction-contribution': colors.red,
};

export const getColorByAdvertisementType = ({ title }: { title: string }): string => typeColors[title] ?? 'transparent';
