/*
 * Turns the raw type titles and status codes of advertisements into the colors and texts that the
 * screens show, and tells whether a home is furnished. The lookups go through fixed tables, and a
 * key that a table lacks gives a fallback, not an error.
 */
import type { AdvertisementItem } from '../advertisement/types';
import { strings } from '../reference/exploreTexts';
import { colors } from './colors';

/** Ribbons, price markers and filter chips of the explore screens. Both spellings of the contribution are in use. */
const typeColors: Record<string, string> = {
  sale: colors.purple,
  presale: colors.purple,
  rent: colors.blue,
  construction_contribution: colors.red,
  'construction-contribution': colors.red,
};

/**
 * 'rent' gives blue, while an unlisted title gives 'transparent', so its ribbon or marker has no
 * visible fill.
 */
export const getColorByAdvertisementType = ({ title }: { title: string }): string => typeColors[title] ?? 'transparent';

const statuses: Record<string, { text: string; color: string }> = {
  DRAFT: { text: strings.draft, color: colors.orange },
  REVIEW: { text: strings.review, color: colors.orange },
  DISAPPROVE: { text: strings.disapprove, color: colors.darkRed },
  LIVE: { text: strings.live, color: colors.green },
  EXPIRED: { text: strings.expired, color: colors.darkRed },
};

/**
 * Unknown statuses give undefined here but null for the color, so callers can't test both the same
 * way.
 */
export const getStatusText = (status: string): string | undefined => statuses[status]?.text;
export const getStatusColor = (status: string): string | null => statuses[status]?.color ?? null;

/**
 * One furnished set of terms is enough. Terms that are null or missing count as not furnished.
 */
export const isFurnished = ({ rent, sale, presale }: Pick<AdvertisementItem, 'rent' | 'sale' | 'presale'>): boolean =>
  [rent, sale, presale].some((terms) => terms?.is_furnished);
