import { Hono } from 'hono';
import type { Site } from '../site.ts';

/** The head office's account of treatments that were paid without cash. */
export const treatmentService = (_site: Site) => new Hono();
