import { afterAll, beforeAll, describe, test } from 'vitest';
import { visit, visitors } from '../visit';
import { appOn } from './appOn';
import { Phone } from './phone';
import { SHORT_SCREEN, USUAL_SCREEN } from './runtime/device';

const phones = [
  { screen: USUAL_SCREEN, apiLevel: 35 },
  { screen: SHORT_SCREEN, apiLevel: 26 },
];
const walks = phones.flatMap((phone) => visitors.map((visitor) => ({ ...visitor, ...phone })));

describe.each(walks)('$who, on a screen of $screen.height dp', ({ account, places, screen, apiLevel }) => {
  let phone: Phone;

  beforeAll(async () => {
    phone = new Phone();
    Object.assign(phone.device, { screen, apiLevel });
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
