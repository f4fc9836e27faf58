/*
 * Opens each visitor's places on three simulated devices and inspects the phone a second after
 * each visit. The places of one walk share a phone that is started once.
 */
import { afterAll, beforeAll, describe, test } from 'vitest';
import { visit, visitors } from '../visit';
import { appOn } from './appOn';
import { Phone } from './phone';
import { SHORT_SCREEN, SMALLEST_SCREEN, USUAL_SCREEN } from './runtime/device';

const devices = [
  { screen: USUAL_SCREEN, apiLevel: 35 },
  { screen: SHORT_SCREEN, apiLevel: 26 },
  { screen: SMALLEST_SCREEN, apiLevel: 35, fontScale: 2 },
];
/**
 * Pairs every device with every visitor: two visitors would give six walks.
 */
const walks = devices.flatMap((device) => visitors.map((visitor) => ({ ...visitor, device })));

describe.each(walks)('$who, on a screen of $device.screen.height dp', ({ account, places, device }) => {
  let phone: Phone;

  beforeAll(async () => {
    phone = new Phone();
    // Set before the start, because a layout takes its screen and font scale at construction.
    Object.assign(phone.device, device);
    await phone.start();
    if (account) await phone.signIn(account);
  });
  afterAll(() => phone.runtime.stop());

  test.each(places)('opens %s', async (place) => {
    await visit(appOn(phone), place);
    // What the screen does a little later must not fail either.
    await phone.wait(1000);
    phone.inspect();
  });
});
