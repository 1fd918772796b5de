/*
 * Serves the technical reports over HTTP, on top of the lists and functions that the site holds.
 * An author looks up a breakdown, uploads photos, then creates a report that names both; leaders
 * list what waits for them and decide in bulk. Requests under /reports first pass a check that
 * finds the person by token, and the later handlers rely on that person. The unit's data comes
 * from the site's own breakdown, not from the sender.
 */
import { Hono } from 'hono';
import { settings } from '../../src/config/settings.ts';
import { SIGNED_OUT } from '../auth.ts';
import { colleagues } from '../hse/lists.ts';
import type { Person } from '../people.ts';
import type { Site } from '../site.ts';
import { type DataUnit, dataUnitOf } from './dataUnits.ts';
import type { FiledReport } from './technicalReportBook.ts';

/**
 * The host is a part of the path here: the configured label, a dot and whatever follows up to the
 * next slash. It is also a parameter, used again for the attachments' addresses.
 */
const host = `/https/:host{${settings.siteHostLabels.technicalReports}\\.[^/]+}`;

/** The service beside each site's own server that keeps the technical analysis reports. */
export function technicalReportService(site: Site) {
  // Null for an unknown or absent number, so it also serves as the test whether somebody is an
  // employee.
  const nameOf = (nrp?: string) => colleagues(site).find((person) => person.nrp === nrp)?.nama ?? null;

  function dataUnitFor(id: string) {
    // Comes out falsy if either the breakdown or its unit is unknown; the callers answer both with
    // 404.
    const breakdown = site.breakdowns.find(({ id_bd }) => id_bd === id);
    const unit = site.unitOf(breakdown?.cn);
    return breakdown && unit && dataUnitOf(unit, breakdown.hm_bd_start, breakdown.opr_remark);
  }

  /** Why a report can't be taken. */
  function mistakeIn(report: FiledReport, { cn, min_hm, max_hm }: DataUnit) {
    // Gives the first mistake found, in this order, or undefined if the report can be taken.
    const { issue, failureAnalysis, recomendationPreventiveAction, correctionMade, hourMeter } = report;
    if (report.codeNumber !== cn) return `Breakdown ini milik unit ${cn}`;
    // Both limits are allowed. The range is negated as a whole because a missing hourMeter makes
    // each comparison false, and so is refused as well.
    if (!(hourMeter >= min_hm && hourMeter <= max_hm)) return `Hour meter diterima min ${min_hm} dan max ${max_hm}`;
    if (!issue || !failureAnalysis || !recomendationPreventiveAction || !correctionMade || !report.mainParts.length)
      return 'Analisis belum lengkap';
    // Despite its name the field holds an employee number; the name is looked up when the report
    // is shown.
    if (!nameOf(report.supervisorName)) return 'Pengawas tidak dikenal';
    // Photos have to be uploaded before the report is created. A report without attachments
    // passes.
    if (!report.attachments.every(({ filename }) => site.technicalFiles.has(filename)))
      return 'Lampiran belum diunggah';
  }

  return new Hono<{ Variables: { person: Person } }>()
    .get(`${host}/master-option/gl`, (c) =>
      c.json({ data: colleagues(site).filter(({ posisi }) => posisi.startsWith('Group Leader')) }),
    )
    .get(`${host}/attachments/:filename`, async (c) => {
      if (!nameOf(c.req.header('x-user-nrp'))) return c.json({ message: 'Hanya untuk karyawan' }, 403);
      const file = site.technicalFiles.get(c.req.param('filename'));
      if (!file) return c.json({ message: 'Lampiran tidak ditemukan' }, 404);
      return c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type });
    })
    .use(`${host}/reports/*`, async (c, next) => {
      // The pattern covers /reports itself, too. Without the person set here the handlers below
      // could tell neither whose reports to list nor who decides.
      const person = site.personOf(c.req.header('Authorization')?.replace('Bearer ', ''));
      if (!person) return c.json(SIGNED_OUT, 401);
      c.set('person', person);
      await next();
    })
    .get(`${host}/reports`, (c) => {
      // Authors see their own reports alone. Those of others are reached through the leaders'
      // lists or by id.
      const own = site.technicalReports.filter(({ nrp }) => nrp === c.var.person.nrp);
      // toReversed makes a copy, so the newest comes first here while the book keeps its order.
      // EX2038 is shown as unitNumber 2038.
      return c.json({
        data: own.toReversed().map(({ id, noSurat, idBreakdown, codeNumber, dataUnit, status }) => ({
          id,
          noSurat,
          idBreakdown,
          codeNumber,
          unitNumber: codeNumber.slice(2),
          modelUnit: dataUnit.model,
          statusProblem: dataUnit.bd_parts[0].partProblem,
          status,
        })),
      });
    })
    .get(`${host}/reports/data-units`, (c) => {
      // Looks for a part of the breakdown's id or of the unit's cn, whatever the case: "ex20"
      // finds EX2038.
      const search = (c.req.query('search') ?? '').toLowerCase();
      const found = site.breakdowns.filter(({ id_bd, cn }) =>
        [id_bd, cn].some((text) => text.toLowerCase().includes(search)),
      );
      return c.json({
        data: found.map(({ id_bd, cn, opr_remark, bd_date }) => ({
          id: id_bd,
          originalId: id_bd,
          formatted: `${cn} - ${opr_remark}`,
          date: bd_date,
        })),
      });
    })
    .get(`${host}/reports/data-unit/:id`, (c) => {
      const data = dataUnitFor(c.req.param('id'));
      return data ? c.json({ data }) : c.json({ message: 'Breakdown tidak ditemukan' }, 404);
    })
    .post(`${host}/reports/upload-attachment`, async (c) => {
      // With `all`, several files come as an array and a single one comes bare. Wrapping and
      // flattening gives a plain list for both, and [undefined] if none was sent.
      const files = [(await c.req.parseBody({ all: true })).file].flat();
      const photos = files.filter((file) => file instanceof File && file.size > 0) as File[];
      // One unreadable file refuses the whole upload before anything is kept: of three with one
      // empty, two are left, and 2 < 3.
      if (photos.length === 0 || photos.length < files.length) return c.json({ message: 'Foto tidak terbaca' }, 422);
      // map hands over the index as well. keepTechnicalFile ignores it, but would receive it in
      // any second parameter it were given.
      return c.json({ data: photos.map(site.keepTechnicalFile) }, 201);
    })
    .post(`${host}/reports/create`, async (c) => {
      const report = (await c.req.json()) as FiledReport;
      const dataUnit = dataUnitFor(report.idBreakdown);
      if (!dataUnit) return c.json({ message: 'Breakdown tidak ditemukan' }, 404);
      // The unit's data has to be found first, as the cn and the hour meter limits come from it.
      const message = mistakeIn(report, dataUnit);
      if (message) return c.json({ message }, 422);
      // The author is the person of the token; an nrp in the body is overwritten.
      site.fileTechnicalReport(report, dataUnit, c.var.person.nrp);
      return c.json({ message: 'TAR tersimpan' }, 201);
    })
    .get(`${host}/reports/:side{gl|sh}/lists`, (c) => {
      // The caller's level picks the list, not the side in the path. A level other than GL or SH
      // matches no status and gets an empty list.
      const waiting = site.technicalReports.filter(({ status }) => status === `Waiting ${c.var.person.level}`);
      return c.json({
        data: waiting.map(({ id, noSurat, codeNumber, dataUnit, nrp }) => ({
          id,
          tarNumber: noSurat,
          codeNumber,
          model: dataUnit.model,
          statusProblem: dataUnit.bd_parts[0].partProblem,
          mechanic: nameOf(nrp),
          created_by: nrp ?? null,
        })),
      });
    })
    .patch(`${host}/reports/:side{gl|sh}/bulk`, async (c) => {
      const { taReports } = (await c.req.json()) as { taReports: { id: number; status: string }[] };
      // YES approves, POSTPONED leaves the report waiting, and any other word rejects. Reports
      // that don't wait for this person's level are passed over silently, and the reply is the
      // same.
      for (const { id, status } of taReports)
        if (status !== 'POSTPONED') site.decideTechnicalReport(id, c.var.person, status === 'YES');
      return c.json({ message: 'Keputusan tersimpan' });
    })
    .get(`${host}/reports/:id`, (c) => {
      // Has to stay below data-units, which :id would match as well. Ids are compared as text, so
      // 62 is found but 062 is not.
      const report = site.technicalReports.find(({ id }) => String(id) === c.req.param('id'));
      if (!report) return c.json({ message: 'TAR tidak ditemukan' }, 404);
      const { idBreakdown, codeNumber, hourMeter, odoMeter, date, nrp, dataUnit, approvals, mainParts } = report;
      const { issue, failureAnalysis, recomendationPreventiveAction, correctionMade, timeCorrectionMade } = report;
      // Puts the flat report into the nested shape of the reply. The two bd_parts become component
      // and sub-component, and both the author's and the supervisor's numbers are turned into
      // names, null if unknown.
      return c.json({
        data: {
          dataUnit: {
            idBreakdown,
            codeNumber,
            modelUnit: dataUnit.model,
            snUnit: dataUnit.sn,
            brand: dataUnit.brand,
            engType: dataUnit.eng_type,
            engSn: dataUnit.eng_sn,
            hourMeter,
            odoMeter,
            mechanic: nameOf(nrp),
            nrp,
            date,
            problemStatus: dataUnit.bd_category,
            problemComponent: dataUnit.bd_parts[0].part,
            problemSubComponent: dataUnit.bd_parts[1].part,
          },
          approvals,
          mainParts,
          issues: {
            issue,
            failureAnalysis,
            recomendationPreventiveAction,
            correctionMade,
            timeCorrectionMade,
            supervisorName: nameOf(report.supervisorName),
          },
          attachments: report.attachments.map(({ extension, filename }) => ({
            extension,
            fileUrl: `https://${c.req.param('host')}/attachments/${filename}`,
          })),
        },
      });
    });
}
