import type { ImageSourcePropType } from 'react-native';
import { images } from '../pictures';

export type PinMode = 'normal' | 'active' | 'seen';

export interface PinLook {
  /** The title of the advertisement's type. */
  type: string;
  isSpecial?: boolean;
  mode?: PinMode;
}

const kinds = {
  sale: 'sale',
  presale: 'sale',
  rent: 'rent',
  construction_contribution: 'constructionContribution',
  'construction-contribution': 'constructionContribution',
} as const;

const pins = images.map.pin;

/** A type without a pin of its own gets the one of a sale. */
const kindOf = (type: string) => kinds[type as keyof typeof kinds] ?? 'sale';

export const pinPicture = ({ type, isSpecial = false, mode = 'normal' }: PinLook): ImageSourcePropType =>
  pins[kindOf(type)][isSpecial ? 'special' : 'basic'][mode];

/** The same pin for a layer of marks: its name among `pinImages`. */
export const pinName = ({ type, isSpecial = false, mode = 'normal' }: PinLook) =>
  `${kindOf(type)} ${isSpecial ? 'special' : 'basic'} ${mode}`;

export const pinImages: Record<string, ImageSourcePropType> = Object.fromEntries(
  Object.entries(pins).flatMap(([kind, statuses]) =>
    Object.entries(statuses).flatMap(([status, modes]) =>
      Object.entries(modes).map(([mode, picture]) => [`${kind} ${status} ${mode}`, picture]),
    ),
  ),
);
