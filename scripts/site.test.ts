import { expect, test } from 'vitest';
import { listen } from './site';

test('the local marketplace answers this machine only', async () => {
  const { port, close } = await listen(() => new Response('here'), 0);
  const reaches = (host: string) =>
    fetch(`http://${host}:${port}`).then(
      () => true,
      () => false,
    );
  // The second is a loopback address too, but not the one that it listens on.
  expect([await reaches('127.0.0.1'), await reaches('127.0.0.2')]).toEqual([true, false]);
  close();
});
