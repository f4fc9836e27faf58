import type { ImageSourcePropType } from 'react-native';
import { images } from '../pictures/images';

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

/** A type without a pin of its own gets the one of a sale. */
const kindOf = (type: string) => kinds[type as keyof typeof kinds] ?? 'sale';

/** The name of a pin in `pinImages`, which a `MarkLayer` takes. */
export const pinName = ({ type, isSpecial = false, mode = 'normal' }: PinLook) =>
  `${kindOf(type)} ${isSpecial ? 'special' : 'basic'} ${mode}`;

export const pinImages: Record<string, ImageSourcePropType> = Object.fromEntries(
  Object.entries(images.map.pin).flatMap(([kind, statuses]) =>
    Object.entries(statuses).flatMap(([status, modes]) =>
      Object.entries(modes).map(([mode, picture]) => [`${kind} ${status} ${mode}`, picture]),
    ),
  ),
);

export const pinPicture = (look: PinLook): ImageSourcePropType => pinImages[pinName(look)];
