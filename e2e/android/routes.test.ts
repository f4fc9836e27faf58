import { afterAll, beforeAll, describe, test } from 'vitest';
import { visit, visitors } from '../visit';
import { appOn } from './appOn';
import { Phone } from './phone';
import { SHORT_SCREEN, USUAL_SCREEN } from './runtime/device';

const walks = [USUAL_SCREEN, SHORT_SCREEN].flatMap((screen) => visitors.map((visitor) => ({ ...visitor, screen })));

describe.each(walks)('$who, on a screen of $screen.height dp', ({ account, places, screen }) => {
  let phone: Phone;

  beforeAll(async () => {
    phone = new Phone();
    phone.device.screen = screen;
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
