/*
 * Runs one local HTTP server that answers for the remote services under /sandbox and hands out the
 * built web application on other paths. The practice state is created once and passed to the route
 * groups that need it, so they work on the same data. A sandbox request goes through CORS, then
 * through the recorder, then to a replacement reply if one is set, and otherwise to the route
 * groups in their order. The caller gets the address, the state and the record, and has to call
 * stop to end the server.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Handler, Hono } from 'hono';
import { cors } from 'hono/cors';
import { goodsRequestService } from './approval/goodsRequests.ts';
import { linkedApprovalPages } from './approval/linkedApprovals.ts';
import { overtimeReports } from './attendance/api.ts';
import { accountServices } from './auth.ts';
import { central } from './central.ts';
import { documentLibraries } from './document/library.ts';
import { documentService } from './document/service.ts';
import { cooperativeService } from './ess/cooperative.ts';
import { eventService } from './ess/events.ts';
import { kpiService } from './ess/kpi.ts';
import { flightTickets } from './ess/leave.ts';
import { reimbursementService } from './ess/reimbursements.ts';
import { treatmentService } from './ess/treatments.ts';
import { tripService } from './ess/trips.ts';
import { adjustmentService } from './fin/adjustments.ts';
import { technicalReportService } from './fin/technicalReports.ts';
import { chatAssistant } from './helpCenter/assistant.ts';
import { helpDesk } from './helpCenter/tickets.ts';
import { jumbotron } from './home.ts';
import { auditService } from './hse/audits.ts';
import { safetyAnalytics } from './hse/figures.ts';
import { unitMasterDataService } from './operation/activities.ts';
import { lubricantMasterData } from './operation/lubrication.ts';
import { deviceDataService } from './quarn/deviceData.ts';
import { mineReportServices } from './quarn/reports.ts';
import { createSite } from './site.ts';
import { siteApi } from './siteApi.ts';
import { walletService } from './wallet/service.ts';

export type Received = { method: string; url: string; headers: Record<string, string>; body: string };

/**
 * Plays every server that the application speaks to, and serves the application itself. A request for
 * `https://host/path` arrives as `/sandbox/https/host/path`.
 */
export async function startSandbox({ port = 0, now = () => new Date(), root = 'dist/web' } = {}) {
  const site = createSite(now);
  // The same array is handed to the caller, so requests that arrive later show up in it without
  // asking again.
  const received: Received[] = [];
  const replies = new Map<string, Handler>();

  // Hono runs these in the order of registration. CORS answers preflight requests by itself, so
  // they don't reach the recorder.
  const servers = new Hono()
    .use(cors())
    .use(async (c, next) => {
      const url = c.req.url.replace(/^.*?\/sandbox\/(https?)\//, '$1://');
      // A body can be read only once, so the text comes from a clone and the handler can still
      // read the original.
      received.push({ method: c.req.method, url, headers: c.req.header(), body: await c.req.raw.clone().text() });
      return replies.get(`${c.req.method} ${url.split('?')[0]}`)?.(c, next) ?? next();
    })
    .route('/', central())
    .route('/', siteApi(site))
    .route('/', accountServices(site))
    .route('/', goodsRequestService(site))
    .route('/', technicalReportService(site))
    .route('/', linkedApprovalPages(site))
    .route('/', overtimeReports(site))
    .route('/', documentService(site))
    .route('/', documentLibraries(site))
    .route('/', flightTickets(site))
    .route('/', treatmentService(site))
    .route('/', reimbursementService(site))
    .route('/', kpiService(site))
    .route('/', eventService(site))
    .route('/', cooperativeService(site))
    .route('/', tripService(site))
    .route('/', mineReportServices(site))
    .route('/', deviceDataService(site))
    .route('/', helpDesk(site))
    .route('/', chatAssistant())
    .route('/', walletService(site))
    .route('/', jumbotron())
    .route('/', safetyAnalytics(site))
    .route('/', auditService(site))
    .route('/', adjustmentService(site))
    .route('/', unitMasterDataService())
    .route('/', lubricantMasterData());

  // The order matters: the sandbox comes first, then files that exist under the root, and then
  // index.html for the remaining GET paths, so that the application's own routes can be opened
  // directly.
  const app = new Hono()
    .route('/sandbox', servers)
    .use(serveStatic({ root }))
    .get('*', serveStatic({ path: `${root}/index.html` }));
  const server = serve({ fetch: app.fetch, port, hostname: 'localhost' });
  // Port 0 gets its real number only once the server listens, so the address can't be read
  // earlier. If the port is taken, the error event makes this wait reject, and start.ts relies on
  // that.
  await once(server, 'listening');

  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    site,
    /** Every request so far, with the address that the application meant. */
    received,
    /** Answers one call, such as "GET https://host/path", differently from now on. */
    reply: (call: string, handler: Handler) => void replies.set(call, handler),
    // Closing alone refuses new connections but leaves open ones be. The check is there because
    // the server type also covers HTTP/2 servers, which lack the second method.
    stop() {
      server.close();
      if ('closeAllConnections' in server) server.closeAllConnections(); // or the browser goes on asking this one
    },
  };
}
