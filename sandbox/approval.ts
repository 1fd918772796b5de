import { Hono } from 'hono';
import { settings } from '../src/config/settings.ts';
import type { Site } from './site.ts';

const { goodsRequests, technicalReports } = settings.siteHostLabels;
const NOTHING = { rabs: 0, p2h: 0, penilaian: 0, cuti: 0, izin: 0, hazard: 0, wuc: 0, dar: 0, SK: 0, rkb: 0 };

const isLeader = (site: Site, nrp?: string) =>
  site.people.some((person) => person.nrp === nrp && person.level === 'GL');

/** What waits for an employee's decision. Only the group leader has any to take. */
export const outstandingApprovals = (site: Site, nrp: string) =>
  isLeader(site, nrp) ? { ...NOTHING, rabs: 2, p2h: 5, cuti: 1, hazard: 1, wuc: 3 } : NOTHING;

const reports = [
  {
    id: 71,
    tarNumber: 'TAR/VUK/2026/0071',
    codeNumber: 'DT4021',
    model: 'HD785-7',
    statusProblem: 'Engine overheat',
    mechanic: 'Joko Susilo',
    created_by: '52066',
  },
];

/** The services beside each site's own server that keep goods requests and technical reports. */
export const approvalServices = (site: Site) =>
  new Hono()
    .get(`/https/:host{${goodsRequests}\\..+}/rkb/v1/approval`, (c) =>
      c.json({ data: isLeader(site, c.req.query('nrp')) ? [{ id: 'RKB-0412' }] : [] }),
    )
    .get(`/https/:host{${technicalReports}\\..+}/reports/gl/lists`, (c) => c.json({ data: reports }))
    .get(`/https/:host{${technicalReports}\\..+}/reports/sh/lists`, (c) => c.json({ data: [] }));
