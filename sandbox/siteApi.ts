/*
 * Puts the routes of a site's server together once and mounts them under each base address in the
 * site configuration. The mounts share one state, so what is done through the public address is
 * also seen through the local one. Most routes come from the feature modules; those written here
 * serve the home screen, attendance status, check-out and a few fixed figures. The head office has
 * its own routes outside the common path.
 */
import { Hono } from 'hono';
import { site as sites } from '../src/config/site.ts';
import { approvalApi } from './approval/api.ts';
import { hazardFollowUpApi } from './approval/hazardFollowUps.ts';
import { linkedApprovalApi } from './approval/linkedApprovals.ts';
import { attendanceApi } from './attendance/api.ts';
import { fitToWorkApi } from './attendance/fitToWork.ts';
import { accountApi, SIGNED_OUT } from './auth.ts';
import { claimApi } from './ess/claims.ts';
import { leaveApi } from './ess/leave.ts';
import { permitApi } from './ess/permits.ts';
import { departmentAchievementApi } from './hse/departmentAchievement.ts';
import { safetyFigures } from './hse/figures.ts';
import { hazardApi } from './hse/hazards.ts';
import { healthDeclarationApi } from './hse/healthDeclaration.ts';
import { headOfficeApi, incidentFormApi } from './hse/incidents.ts';
import { inductionApi } from './hse/inductions.ts';
import { safetyReportApi } from './hse/reports.ts';
import { operationApi } from './operation/api.ts';
import { breakdownApi } from './operation/breakdown.ts';
import { dailyReportApi } from './operation/dailyReport.ts';
import { hourMetersApi } from './operation/hourMeters.ts';
import { lubricationApi } from './operation/lubrication.ts';
import { preUseCheckApi } from './operation/preUseCheck.ts';
import { productionApi } from './quarn/production.ts';
import type { Site } from './site.ts';

/** Every site's own server, on the public internet and on the site's network. */
export function siteApi(site: Site) {
  // The groups share one set of paths, since they are all mounted at the root. Where two of them
  // match the same request, the one registered first gets it.
  const api = new Hono()
    .route('/', accountApi(site))
    .route('/', attendanceApi(site))
    .route('/', fitToWorkApi(site))
    .route('/', operationApi(site))
    .route('/', preUseCheckApi(site))
    .route('/', breakdownApi(site))
    .route('/', hourMetersApi(site))
    .route('/', dailyReportApi(site))
    .route('/', lubricationApi(site))
    .route('/', safetyReportApi(site))
    .route('/', incidentFormApi(site))
    .route('/', inductionApi(site))
    .route('/', hazardApi(site))
    .route('/', healthDeclarationApi(site))
    .route('/', departmentAchievementApi(site))
    .route('/', approvalApi(site))
    .route('/', hazardFollowUpApi(site))
    .route('/', linkedApprovalApi(site))
    .route('/', leaveApi(site))
    .route('/', permitApi(site))
    .route('/', claimApi(site))
    .route('/', productionApi(site))
    .get('/homeScreen', (c) => {
      const person = site.personOf(c.req.query('token'));
      // Has to come before the lookups below, which need the person's nrp.
      if (!person) return c.json(SIGNED_OUT, 401);
      // Without an entry the person isn't checked in: isCheckedIn becomes 0 and hmStop null.
      const status = site.attendance.get(person.nrp);
      // Undefined while the person operates nothing. Then isOperatingUnit is 0, and unit,
      // activity, id_hm and hmStart are null.
      const running = site.runningOf(person.nrp);
      // Also asked when nothing is running. If no unit is found, the reply falls back to its fixed
      // parking place, hour meter and max_running of 14.
      const unit = site.unitOf(running?.unit);
      // The flags are the numbers 1 and 0, not booleans. The field exp_simper decides both
      // has_simper and whether the history has its two entries, dated yesterday and the day
      // before, or is empty.
      return c.json({
        oprData: {
          has_simper: person.exp_simper ? 1 : 0,
          isCheckedIn: status ? 1 : 0,
          isOperatingUnit: running ? 1 : 0,
          history: person.exp_simper
            ? [
                { unit: 'EX2041', created_date: `${site.date(-1)} 05:48:00`, status: 0 },
                { unit: 'EX2038', created_date: `${site.date(-2)} 17:52:00`, status: 1 },
              ]
            : [],
          unit: running?.unit ?? null,
          activity: running?.activity ?? null,
          id_hm: running?.id ?? null,
          hmStart: running?.hm_start ?? null,
          hmStop: status?.hmStop ?? null,
          lastParkingLoacation: unit?.parking ?? 'Parkir Utara',
          lastHm: unit?.hm ?? 18250.4,
          max_running: unit?.max_running ?? 14,
          roster: 'A1',
        },
        device: { id: 'practice-device' },
      });
    })
    .get('/status/:nrp', (c) => c.json(site.attendance.get(c.req.param('nrp')) ?? { isCheckedIn: false }))
    .post('/actSap', async (c) => {
      const { nrp } = (await c.req.json()) as { nrp?: string };
      // The nrp may be absent from the body, so the figures can be asked for with undefined.
      return c.json({ act_sap: safetyFigures(site, nrp, 40) });
    })
    .post('/atrSetManualDate', (c) => c.json({ show_atr: 97.5 }))
    .get('/history/:nrp', (c) => c.json({ history: [{ tanggal: site.date(-1), masuk: '05:41', keluar: '17:36' }] }))
    .get('/saham/:nrp', (c) =>
      c.json({ saham: [{ nrp: c.req.param('nrp'), company: 'PT Tarvo Mitra Karya', jumlah_kepemilikan: 250 }] }),
    )
    .get('/dividen/:nrp', (c) =>
      c.json({
        dividen: [
          {
            nrp: c.req.param('nrp'),
            perusahaan: 'PT Tarvo Mitra Karya',
            nominal: 1_250_000,
            tanggal_terima: '2025-07-15',
            jumlah_kepemilikan: 250,
          },
        ],
      }),
    )
    .post('/checkOut', async (c) => {
      site.checkOut(((await c.req.json()) as { nrp: string }).nrp);
      return c.json({ message: 'Check out berhasil' });
    });

  // Mounted at the root and not beneath /api/cico, so its paths have to carry their whole address
  // themselves.
  const servers = new Hono().route('/', headOfficeApi(site));
  // Several sites may name the same address, or one site the same address twice. The set keeps
  // each once, so nothing is mounted again in vain.
  const roots = new Set(sites.flatMap(({ apiUrl }) => [apiUrl.public, apiUrl.local]));
  for (const root of roots) servers.route(`/${root.replace('://', '/')}/api/cico`, api);
  return servers;
}
