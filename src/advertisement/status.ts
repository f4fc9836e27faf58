/*
 * Gives the label and colour for an advertisement's status, and tells whether it is let or sold
 * furnished.
 */
import { colors } from '../kit/theme/colors';
import { strings } from '../reference/exploreTexts';
import type { AdvertisementItem } from './types';

const statuses: Record<string, { text: string; color: string }> = {
  DRAFT: { text: strings.draft, color: colors.orange },
  REVIEW: { text: strings.review, color: colors.orange },
  DISAPPROVE: { text: strings.disapprove, color: colors.darkRed },
  LIVE: { text: strings.live, color: colors.green },
  EXPIRED: { text: strings.expired, color: colors.darkRed },
};

export const getStatusText = (status: string): string | undefined => statuses[status]?.text;
/**
 * An unknown status gives null here, but undefined from `getStatusText`.
 */
export const getStatusColor = (status: string): string | null => statuses[status]?.color ?? null;

/**
 * Terms that do not apply are null and count as not furnished.
 */
export const isFurnished = ({ rent, sale, presale }: Pick<AdvertisementItem, 'rent' | 'sale' | 'presale'>): boolean =>
  [rent, sale, presale].some((terms) => terms?.is_furnished);
