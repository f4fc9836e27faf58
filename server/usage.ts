import { Hono } from 'hono';
import type { Env } from './http';
import { body, record } from './input/values';

/** Stands in for the usage reporting service: events appear on the console. */
export const usageRoutes = new Hono<Env>().post('/usage', async (call) => {
  const { name, attributes } = await body(call);
  call.get('state').surroundings.print(`usage event ${JSON.stringify(name)} ${JSON.stringify(record(attributes))}`);
  return call.body(null, 204);
});
