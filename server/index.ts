/*
 * Starts the marketplace on the port named by `PORT`, or on 8081.
 */
import { serve } from '@hono/node-server';
import { createMarketplace } from './app';

const port = Number(process.env.PORT ?? 8081);
serve({ fetch: createMarketplace().app.fetch, port }, () => console.log(`Marketplace: http://localhost:${port}`));
