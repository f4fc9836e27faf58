import { createMarketplace } from '../server/app';
import { buildWeb } from './buildWeb';
import { greet } from './greeting';
import { command } from './run';
import { type Answer, chosenPort, createSite, listen } from './site';

/** Serves the app and the marketplace on one port. */
command(async () => {
  let site: Promise<Answer> | undefined;
  // The port is opened first, so that one that is in use is reported before the build.
  const { port } = await listen(async (request) => (await site!)(request), chosenPort());
  const marketplace = createMarketplace().app;
  site = buildWeb().then((folder) => createSite(folder, marketplace.fetch));
  await site;
  greet('The app', port);
  // Prepares the map's data now, so that the first visitor's map is drawn sooner.
  marketplace.request('/map/tiles/13/5266/3222.pbf');
});
