/*
 * Checks that a failed download of the worker is not remembered: two calls of `loadMaplibre`
 * reject, for a network error and a 502, and the third fetches again and succeeds.
 */
import { setWorkerUrl } from 'maplibre-gl';
import { expect, it, vi } from 'vitest';
import { loadMaplibre } from './loadMaplibre.web';

vi.mock('maplibre-gl', () => ({ setWorkerUrl: vi.fn(), setRTLTextPlugin: async () => {}, prewarm: () => {} }));

it('can be tried again after the file of the worker failed to load', async () => {
  vi.stubGlobal('document', {});
  vi.stubGlobal('location', new URL('http://localhost'));
  const fetch = vi.fn().mockRejectedValueOnce(new TypeError('Failed to fetch'));
  fetch.mockResolvedValueOnce(new Response('', { status: 502 })).mockResolvedValueOnce(new Response('the worker'));
  vi.stubGlobal('fetch', fetch);
  await expect(loadMaplibre()).rejects.toThrow('Failed to fetch');
  await expect(loadMaplibre()).rejects.toThrow('502');
  await loadMaplibre();
  vi.unstubAllGlobals();
  // With the stubs removed, the real `fetch` can read the blob URL that the library was given.
  const worker = await globalThis.fetch(String(vi.mocked(setWorkerUrl).mock.lastCall![0]));
  expect(await worker.text()).toBe('the worker');
});
