import { vi } from 'vitest';

/** Waits until the check no longer throws, for as long as a busy machine may need. */
export const eventually = <Result>(check: () => Result | Promise<Result>) => vi.waitFor(check, { timeout: 45_000 });
