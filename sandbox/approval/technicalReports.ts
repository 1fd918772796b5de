import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';

const { technicalReports } = settings.siteHostLabels;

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

/** The service beside each site's own server that keeps the technical analysis reports. */
export const technicalReportService = () =>
  new Hono()
    .get(`/https/:host{${technicalReports}\\..+}/reports/gl/lists`, (c) => c.json({ data: reports }))
    .get(`/https/:host{${technicalReports}\\..+}/reports/sh/lists`, (c) => c.json({ data: [] }));
