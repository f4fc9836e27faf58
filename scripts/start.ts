import { createMarketplace } from '../server/app';
import { demoAccounts } from '../server/seed/demo';
import { buildWeb } from './buildWeb';
import { command } from './run';
import { type Answer, chosenPort, createSite, listen } from './site';

/** Serves the app and the marketplace on one port. */
command(async () => {
  const marketplace = createMarketplace().app;
  let site: Promise<Answer> | undefined;
  // The port comes first: one that is in use is told at once, not after the build.
  const { port } = await listen(async (request) => (await site!)(request), chosenPort());
  site = buildWeb().then((folder) => createSite(folder, marketplace.fetch));
  await site;
  console.log(`\nThe app is at http://localhost:${port}\n`);
  console.log('Sign in with one of these phone numbers; the code that is "sent" to it appears here.');
  for (const { phone, role, password } of demoAccounts) {
    console.log(`  ${phone}  ${role}${password ? `, password ${password}` : ''}`);
  }
  console.log();
});
