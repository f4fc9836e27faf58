/*
 * Renders the hook with a first fetch that fails or stalls and later ones that succeed, and
 * follows the style from the plain background to the base layer under fake timers.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { useNativeStyle } from './useNativeStyle';

const glyphs = 'asset://glyphs/{range}.pbf';
const base = { version: 8, name: 'base', sources: {}, layers: [], glyphs: 'https://maps.test/{fontstack}/{range}' };

afterEach(() => vi.unstubAllGlobals());

/**
 * Settles only when the signal aborts, so the retry depends on the time limit in `fetchStyle`.
 */
const stall = (_: string, { signal }: RequestInit) =>
  new Promise((_resolve, reject) => signal!.addEventListener('abort', reject));

test.each([
  ['fails', () => Promise.reject(new Error('Unable to resolve host'))],
  ['stalls', stall],
])("while the base layer %s the background is plain; both styles use the app's font", async (_, fault) => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const answer = async () => Response.json({ ...base, 'font-faces': { Sans: 'https://maps.test/sans.ttf' } });
  vi.stubGlobal('fetch', vi.fn().mockImplementationOnce(fault).mockImplementation(answer));
  const { result } = renderHook(() => useNativeStyle('https://maps.test/style.json'));
  const styleAfter = async (time: number) => {
    await act(() => vi.advanceTimersByTimeAsync(time));
    return JSON.parse(result.current!);
  };

  // After a stall, the plain style appears only now, at 3000 ms; after a failure it is there at
  // once.
  expect(await styleAfter(3000)).toMatchObject({ sources: {}, glyphs });
  expect(await styleAfter(0)).not.toHaveProperty('name');
  // Long enough for the time limit of a stalled fetch and the 5 seconds before the retry.
  const onBase = await styleAfter(40_000);
  expect(onBase).toMatchObject({ name: 'base', glyphs });
  // `JSON.stringify` drops keys that are undefined.
  expect(onBase).not.toHaveProperty('font-faces');
});
