import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { Complaint } from './run';

export type Answer = (request: Request) => Response | Promise<Response>;

const FOR_EVER = 'public, max-age=31536000, immutable';

/** One site for both: the files of the built app, and the marketplace for every other address. */
export function createSite(folder: string, marketplace: Answer): Answer {
  const files = new Hono();
  files.use(
    serveStatic({
      root: folder,
      precompressed: true,
      // The names of the bundler's files contain a hash of their content.
      onFound: (path, call) => call.header('Cache-Control', /[.-][0-9a-f]{32}\./.test(path) ? FOR_EVER : 'no-cache'),
    }),
  );
  const page = new Request('http://page/index.html');

  return async (request) => {
    if (request.method !== 'GET' && request.method !== 'HEAD') return marketplace(request);
    const file = await files.fetch(request);
    if (file.status !== 404) return file;
    const answer = await marketplace(request);
    // Any other page address is a link into the app.
    const wantsPage = request.headers.get('Accept')?.includes('text/html');
    return answer.status === 404 && wantsPage ? files.fetch(page) : answer;
  };
}

/** The port that `PORT` names. */
export function chosenPort(): number {
  const text = process.env.PORT || '8080';
  const port = Number(text);
  if (!Number.isInteger(port) || port < 1 || port > 65_535) {
    throw new Complaint(`PORT is "${text}", but a port is a whole number from 1 to 65535.`);
  }
  return port;
}

/** Fails with a clear message if the port is in use, for programs whose own message is less clear. */
export async function refuseTakenPort(port: number) {
  const { close } = await listen(() => new Response(), port);
  close();
}

/** Listens on a port (0: any free one). Returns the port, and `close` to stop. */
export function listen(answer: Answer, port: number): Promise<{ port: number; close: () => void }> {
  const server = createServer(getRequestListener(answer));
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const taken = error.code === 'EADDRINUSE';
      reject(taken ? new Complaint(`Port ${port} is in use: choose another one with PORT=${port + 1}.`) : error);
    });
    // The passwords are public and anybody may send a push notification, so by default only this machine is served.
    server.listen(port, process.env.HOST || '127.0.0.1', () => {
      const close = () => {
        server.close();
        server.closeAllConnections();
      };
      resolve({ port: (server.address() as AddressInfo).port, close });
    });
  });
}
