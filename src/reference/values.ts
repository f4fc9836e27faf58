/**
 * Shared aliases for plain values: Num, Bool, Str and Toman admit null, while DateTime, Day and
 * Rial do not.
 */
export type Num = number | null;

export type Bool = boolean | null;

export type Str = string | null;

export type DateTime = string; // "YYYY-MM-DD HH:mm:ss"

export type Day = string; // "YYYY-MM-DD"

export type Toman = number | null;

export type Rial = number;

export type Titled = { id: number; title: string };

export type Tier = 'Basic' | 'Pro' | 'Gold';
