/*
 * Plays the central host with fixed JSON for the service domains, the site list, update checks and
 * notifications, plus two logos. The base path is the host's address with :// replaced by a slash,
 * so scheme and host become the leading segments that requests must carry. The lists are built
 * once, when the module loads, and no route changes them.
 */
import { Hono } from 'hono';
import { settings } from '../src/config/settings.ts';
import { site } from '../src/config/site.ts';
import { sendPicture } from './sendPicture.ts';

const { centralHost } = settings;
const NEWEST_VERSION = '1.3.0';

/** The site list as the general service keeps it: with the organisations and companies, which only it knows. */
const sites = site.map((record) => ({
  ...record,
  organizationId: `org-${record.name.toLowerCase()}`,
  company: 'TARVO',
}));

const domains = [
  { feature: 'Tanda Tangan Dokumen', domain: `${centralHost}/invoice-service` },
  { feature: 'General Service', domain: `${centralHost}/general-service` },
  { feature: 'Chatbot Service', domain: `${centralHost}/chatbot-service` },
];

/** The central services: general and notify, and the pictures that they hold. */
export const central = () =>
  new Hono()
    .basePath(`/${centralHost.replace('://', '/')}`)
    .get('/general-service/domains', (c) => c.json({ status: 'success', data: domains }))
    .get('/general-service/sites', (c) => c.json({ status: 'success', data: sites }))
    .post('/notify-service/users/check-version', async (c) => {
      const { version } = (await c.req.json()) as { version: string };
      // The versions are compared for equality, not ranked. 1.3.0 gets NO_UPDATE, while 1.2.9 and
      // 1.4.0 alike get OPTIONAL_UPDATE, so the constant has to follow the version that should
      // stay quiet.
      const action = version === NEWEST_VERSION ? 'NO_UPDATE' : 'OPTIONAL_UPDATE';
      return c.json({
        status: 'success',
        message: 'Versi baru Tarvo Team tersedia.',
        data: { action, downloadUrl: `${centralHost}/download` },
      });
    })
    .post('/notify-service/users/versions', (c) => c.json({ status: 'success' }))
    .post('/notify-service/notify', (c) => c.json({ status: 'success' }))
    .get('/assets/vendor-logo.png', (c) => sendPicture(c, 'sandbox/assets/vendor-logo.png'))
    .get('/assets/company-logo.png', (c) => sendPicture(c, 'src/assets/image/logo.png'));
