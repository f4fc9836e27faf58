import { createMarketplace } from '../server/app';
import { greet } from './greeting';
import { command } from './run';
import { chosenPort, listen } from './site';

/** The marketplace alone, for an app that is built and served elsewhere. */
command(async () => {
  const { port } = await listen(createMarketplace().app.fetch, chosenPort());
  greet('The marketplace', port);
});
