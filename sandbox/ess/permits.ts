import { Hono } from 'hono';
import type { Site } from '../site.ts';

/** What employees ask for to leave the site. */
export const permitApi = (_site: Site) => new Hono();
