import type { Tier } from '../../reference/values';
import { colors } from '../theme/colors';

export type ProfileKind = 'مشاور' | 'آژانس';

const tiers: Partial<Record<Tier, { title: string; color: string }>> = {
  Gold: { title: 'طلایی', color: colors.yellow },
  Pro: { title: 'ویژه', color: colors.purple },
};

/** What an agent or an agency with a paid package is called, and in which colour. */
export function tierLabel(kind: ProfileKind, tier: Tier | null | undefined) {
  const row = tier && tiers[tier];
  return row ? { text: `${kind} ${row.title}`, color: row.color } : null;
}
