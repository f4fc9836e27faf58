import { afterEach, vi } from 'vitest';
import { localEnvironment } from '../../scripts/settings';
import { PATIENCE, searchUntilRest } from './eventually';
import { stampClicks } from './stampClicks';

/** Before each file of unit tests: the settings that the local server knows. */
Object.assign(process.env, localEnvironment('http://localhost:3000'));

afterEach(() => {
  vi.useRealTimers();
});

if (typeof document !== 'undefined') {
  const { cleanup, configure, getConfig } = await import('@testing-library/react');
  const { asyncWrapper } = getConfig();
  configure({
    // Waits for the code of a screen first: a search by role that polls meanwhile leaves it hardly any time to load.
    asyncWrapper: (wait) => asyncWrapper(() => vi.dynamicImportSettled().then(() => searchUntilRest(wait))),
    asyncUtilTimeout: PATIENCE,
    // Printing the whole page at every poll that fails costs more than the test. `screen.debug()` prints it.
    getElementError: (message) => new Error(message ?? undefined),
  });
  afterEach(cleanup);
  stampClicks();
  // What jsdom lacks.
  Element.prototype.scrollTo = () => {};
  HTMLMediaElement.prototype.play = async () => {};
  HTMLMediaElement.prototype.pause = () => {};
}
