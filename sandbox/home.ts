import { Hono } from 'hono';
import { settings } from '../src/config/settings.ts';
import { sendPicture } from './sendPicture.ts';

const ROOT = '/tarvo-employee-api/api/cico/jumbotron';

/** The pictures at the top of the home page, the same ones at every site. */
export const jumbotron = () =>
  new Hono()
    .basePath(`/https/:host{${settings.siteHostLabels.siteApi}\\..+}${ROOT}`)
    .get('/square', (c) => {
      const toEntry = (file: string) => ({ url: `https://${c.req.param('host')}${ROOT}/${file}` });
      return c.json({ data: ['rest.png', 'distance.png', 'helmet.png'].map(toEntry) });
    })
    .get('/:file{[a-z]+\\.png}', (c) => sendPicture(c, `sandbox/assets/jumbotron/${c.req.param('file')}`));
