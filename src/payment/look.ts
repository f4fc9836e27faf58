import { colors } from '../kit/theme/colors';
import type { Rial, Tier } from '../reference/values';
import { priceSeparator } from '../rules/prices';

export const tierColors: Record<Tier, string> = { Basic: colors.green, Pro: colors.purple, Gold: colors.yellow };

/** Colours of the payment screens that the app's palette lacks. */
export const tones = { failed: '#EE4957', pending: '#FFBD25', muted: '#A2AABB', rule: '#EFF2FA', ground: '#F7F8F9' };

export const inToman = (amount: Rial) => `${priceSeparator(amount)} تومان`;
