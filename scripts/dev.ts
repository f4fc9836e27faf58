import { spawn } from 'node:child_process';
import { command, run } from './run';
import { localEnvironment } from './settings';
import { chosenPort } from './site';

/** The marketplace, started anew when its code changes, and beside it the app with fast refresh. */
command(async () => {
  await import('./copyMapWorker');
  const port = chosenPort();
  const env = { ...process.env, ...localEnvironment(`http://localhost:${port}`) };
  const server = spawn('npx', ['tsx', 'watch', '--clear-screen=false', 'server/index.ts'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...env, PORT: String(port) },
  });
  try {
    await run('npx', ['expo', 'start', '--port', String(port + 1)], { env });
  } finally {
    server.kill();
  }
});
