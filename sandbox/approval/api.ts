import { Hono } from 'hono';
import type { Site } from '../site.ts';

/** How much of each kind waits for an employee's decision at the site's own server. */
function outstandingApprovals(site: Site, nrp: string) {
  const isLeader = site.people.some((person) => person.nrp === nrp && person.level === 'GL');
  return {
    rabs: isLeader ? 2 : 0,
    p2h: isLeader ? 5 : 0,
    penilaian: 0,
    cuti: isLeader ? 1 : 0,
    izin: 0,
    hazard: isLeader ? 1 : 0,
    wuc: isLeader ? 3 : 0,
    dar: 0,
    SK: 0,
    rkb: 0,
  };
}

/** What waits for superiors. */
export const approvalApi = (site: Site) =>
  new Hono().get('/outstandingApproval/:nrp', (c) => c.json(outstandingApprovals(site, c.req.param('nrp'))));
