/*
 * Checks that an event reported without an address is dropped rather than kept for later, and that
 * a failed request does no harm.
 */
import { expect, it } from 'vitest';
import { AppConfig } from '../../core/settings';
import { eventually } from '../../testing/eventually';
import { startSession } from '../../testing/session';
import { reportEvent, setUsageAddress } from './usage';

it('sends an event only once it has an address, and ignores a failure', async () => {
  const { server } = startSession();
  // Has to precede `setUsageAddress`, since the module keeps the address.
  reportEvent('unsent');
  setUsageAddress(AppConfig.usage_url);
  server.fail('/usage', 'offline');
  reportEvent('lost');
  await eventually(() =>
    expect(server.sent('/usage').map(({ body }) => body)).toEqual([{ name: 'lost', attributes: {} }]),
  );
});
