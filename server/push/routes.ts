import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Env } from '../http';
import { body, query, text } from '../input/values';

/*
 * GET /push?app_id=&player_id= is an event stream. Its first event, named "player", holds {player_id}, a new one
 * for a device that has none; then come messages {title, body, deeplink?}. POST /push with such a message sends it
 * to every running app.
 */

interface PushNotification {
  title: string;
  body: string;
  deeplink?: string;
}

const heartbeat = 20_000;

export function pushRoutes(appId: string) {
  const listeners = new Set<(notification: PushNotification) => void>();
  const routes = new Hono<Env>();

  routes.get('/push', (call) => {
    if (query(call, 'app_id') !== appId) return call.json({ message: 'unknown app_id' }, 403);
    const player_id = query(call, 'player_id') ?? crypto.randomUUID();
    return streamSSE(call, async (stream) => {
      const listener = (notification: PushNotification) => {
        stream.writeSSE({ data: JSON.stringify(notification) });
      };
      listeners.add(listener);
      stream.onAbort(() => {
        listeners.delete(listener);
      });
      await stream.writeSSE({ event: 'player', data: JSON.stringify({ player_id }) });
      while (!stream.aborted) {
        await stream.sleep(heartbeat);
        await stream.write(': still here\n\n');
      }
    });
  });

  routes.post('/push', async (call) => {
    const values = await body(call);
    const deeplink = text(values.deeplink);
    const notification: PushNotification = {
      title: text(values.title) ?? 'وارنو',
      body: text(values.body) ?? '',
      ...(deeplink && { deeplink }),
    };
    for (const listener of listeners) listener(notification);
    return call.json({ receivers: listeners.size });
  });

  return routes;
}
