import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { createMarketplace } from '../server/app';
import { greet } from './greeting';
import { Complaint, command, run } from './run';
import { localEnvironment } from './settings';
import { chosenPort, listen } from './site';

function androidSdk() {
  const places = [
    process.env.ANDROID_HOME,
    join(homedir(), 'Android/Sdk'),
    join(homedir(), 'Library/Android/sdk'),
    join(homedir(), 'AppData/Local/Android/Sdk'),
  ];
  const found = places.find((place) => place && existsSync(join(place, 'platform-tools')));
  if (!found) throw new Complaint('No Android SDK found: install Android Studio, or set ANDROID_HOME to its folder.');
  return found;
}

/** Builds the app, installs it on the connected phone or emulator, and serves the marketplace to it. */
command(async () => {
  const sdk = androidSdk();
  const { port } = await listen(createMarketplace().app.fetch, chosenPort());
  // The phone reaches this machine's port under its own localhost.
  spawnSync(join(sdk, 'platform-tools/adb'), ['reverse', `tcp:${port}`, `tcp:${port}`], { stdio: 'inherit' });
  greet('The marketplace', port);
  const env = { ...process.env, ANDROID_HOME: sdk, ...localEnvironment(`http://localhost:${port}`) };
  process.exit(await run('expo', ['run:android'], { env }));
});
