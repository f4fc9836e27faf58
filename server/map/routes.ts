import { Hono } from 'hono';

export const mapRoutes = new Hono();
