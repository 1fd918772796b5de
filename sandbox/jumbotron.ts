import { Hono } from 'hono';
import { settings } from '../src/config/settings.ts';

/** The pictures at the top of the home page. */
export const jumbotron = () =>
  new Hono().get(
    `/https/:host{${settings.siteHostLabels.siteApi}\\..+}/tarvo-employee-api/api/cico/jumbotron/square`,
    (c) => c.json({ data: [] }),
  );
