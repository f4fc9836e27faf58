import { colors } from '../../kit/theme/colors';
import type { BuyerRequestRecord } from '../types';

/** The colour of hearts, and of the dots that mark new content. */
export const ACCENT = '#EE4957';

export type Gradient = readonly [from: string, to: string];

export interface TypeLook {
  badge: string;
  color: string;
  gradient: Gradient;
}

export const purple = { color: colors.purple, gradient: [colors.purple, '#6B67FF'] } as const;
export const blue = { color: colors.blue, gradient: [colors.blue, '#1FA2FF'] } as const;

export const purpleToBlue: Gradient = [colors.purple, colors.blue];

const looks: Record<BuyerRequestRecord['type'], TypeLook> = {
  PURCHASE: { badge: 'خرید', ...purple },
  PREPURCHASE: { badge: 'پیش خرید', ...purple },
  RENT: { badge: 'اجاره', ...blue },
};

/** On a narrow screen less of the neighbours shows, so that the texts fit. */
export const cardWidthOn = (screenWidth: number) => screenWidth - (screenWidth < 360 ? 40 : 75);

/** The name and the colours of each type of request. */
export const lookOf = (type: BuyerRequestRecord['type']): TypeLook => looks[type] ?? { badge: '...', ...purple };
