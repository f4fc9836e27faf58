import { Hono } from 'hono';

export const placeRoutes = new Hono();
