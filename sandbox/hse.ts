import { Hono } from 'hono';
import { settings } from '../src/config/settings.ts';
import { safetyFigures } from './siteApi.ts';

/** Each site's safety figures, up to a given day. */
export const safetyAnalytics = () =>
  new Hono().get(`/https/:host{${settings.siteHostLabels.safetyAnalytics}\\..+}/safety/sap/personal/achievement`, (c) =>
    c.json({ act_sap: safetyFigures(4) }),
  );
