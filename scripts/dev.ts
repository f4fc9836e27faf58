import { command, run, start } from './run';
import { localEnvironment } from './settings';
import { chosenPort, refuseTakenPort } from './site';

/** Runs the marketplace, which restarts when its code changes, and the app with fast refresh. */
command(async () => {
  await import('./copyMapWorker');
  const port = chosenPort();
  const appPort = port + 1;
  await refuseTakenPort(port);
  await refuseTakenPort(appPort);
  const env = { ...process.env, ...localEnvironment(`http://localhost:${port}`) };
  start('tsx', ['watch', '--clear-screen=false', 'scripts/marketplace.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...env, PORT: String(port) },
  });
  process.exit(await run('expo', ['start', '--port', String(appPort)], { env }));
});
