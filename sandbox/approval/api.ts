/*
 * Answers what waits for a superior and takes in his decisions, working on the one site object
 * that it is given. waitingFor builds the lists anew for each request, so the counts and the lists
 * agree, and a decision shows in the next answer. Decisions arrive through decisionsOf. From there
 * revisions go to site.decideRevision, daily reports get a new status, and unit checks, leave and
 * permit requests are marked by answer.
 */
import { type Context, Hono } from 'hono';
import { hoursOf } from '../operation/reportBook.ts';
import type { Site } from '../site.ts';
import { hazardsFor } from './hazardFollowUps.ts';

/**
 * The numbers a decision carries. For revisions and daily reports, 3 leaves the matter as it is.
 */
const [YES, NO, LATER] = [1, 2, 3];

/**
 * Fields other than these two are typed as text, which is why isApprove goes through Number before
 * it is compared.
 */
type Decision = Record<string, string> & { id: number; isReject: number };

/** Group leaders decide for their people, and the section head for them. */
const superiorOf = (site: Site, nrp: string) => {
  // A GL is led to the first SH among the people, and everyone else, an unknown number included,
  // to the first GL. An SH has no superior, so nothing of his waits for anyone.
  const level = site.people.find((person) => person.nrp === nrp)?.level;
  return level === 'SH'
    ? undefined
    : site.people.find((person) => person.level === (level === 'GL' ? 'SH' : 'GL'))?.nrp;
};

/** What waits for one superior, as the lists show it. */
function waitingFor(site: Site, superior: string) {
  const isHis = ({ nrp }: { nrp: string }) => superiorOf(site, nrp) === superior;
  const personOf = (nrp: string) => {
    // A number that belongs to nobody gives empty texts, so the lists still hold a row for it.
    const { nama = '', posisi = '', jabatan = '' } = site.people.find((person) => person.nrp === nrp) ?? {};
    return { nrp, nama, posisi, jabatan };
  };
  // Unit checks and daily reports name their superior themselves, in gl and nrp_pengawas; the
  // others find him through superiorOf. Where fields share a name, a revision's own win over the
  // person's, while in leave and permit requests the person's win.
  return {
    revisions: site.revisions.filter(isHis).map((revision) => ({
      component_name: 'Approval',
      ...personOf(revision.nrp),
      ...revision,
      roster: site.recordFor(revision.nrp, revision.tanggal)?.kode,
    })),
    unitChecks: site.unitChecks
      .filter((check) => check.gl === superior && site.isOpen(check))
      .map(({ id, nrp, code_number, opt_status, hazard_code, item_damage }) => ({
        id,
        component_name: 'ApprovalP2h',
        code_number,
        opt_nama: personOf(nrp).nama,
        opt_status,
        hazard_code,
        has_damage: item_damage.length > 0,
      })),
    leaveRequests: site.leaveRequests
      .filter((request) => isHis(request) && site.isOpen(request))
      .map((request) => ({ ...request, ...personOf(request.nrp) })),
    permitRequests: site.permitRequests
      .filter((request) => isHis(request) && site.isOpen(request))
      .map((request) => ({ ...request, ...personOf(request.nrp) })),
    dailyReports: site.dailyReports
      .filter(({ nrp_pengawas, status }) => nrp_pengawas === superior && status === 'Waiting')
      .map((report) => ({
        id_dar: report.id,
        nama: personOf(report.nrp).nama,
        posisi: personOf(report.nrp).posisi,
        activity_date: report.tanggal,
        time: `${report.time_start} s/d ${report.time_stop}`,
        code_number: report.code_unit,
        activity: report.activity,
        durasi: `${hoursOf(report)} jam`,
        keterangan: report.keterangan,
      })),
  };
}

/**
 * The body is JSON whose apprdata is again JSON in a text, hence the two rounds of parsing. Text
 * that does not parse makes the request fail before anything is changed.
 */
const decisionsOf = async (c: Context) =>
  JSON.parse(((await c.req.json()) as { apprdata: string }).apprdata) as Decision[];

/** Puts what the superior says to what he was asked. */
async function answer(c: Context, requests: { id: number; answer?: number; pesan?: string }[]) {
  // The number is stored as it comes, 3 included, and site.isOpen decides what still waits. A
  // remark takes precedence over pesan. For an unknown id the answer goes to a throwaway object,
  // and the reply is the same.
  for (const { id, isReject, pesan, remark } of await decisionsOf(c))
    Object.assign(requests.find((request) => request.id === id) ?? {}, { answer: isReject, pesan: remark ?? pesan });
  return c.json({ message: 'Persetujuan berhasil disimpan' });
}

/** What waits for superiors, and what they decide. */
export const approvalApi = (site: Site) =>
  new Hono()
    .get('/outstandingApproval/:nrp', (c) => {
      // The counts are the lengths of the same lists that the routes below return; those for
      // hazards and linked matters come from their own sources.
      const nrp = c.req.param('nrp');
      const waiting = waitingFor(site, nrp);
      return c.json({
        rabs: waiting.revisions.length,
        p2h: waiting.unitChecks.length,
        penilaian: site.linkedWaitingFor(nrp, 'penilaian').length,
        cuti: waiting.leaveRequests.length,
        izin: waiting.permitRequests.length,
        hazard: hazardsFor(site, nrp).length,
        wuc: 0,
        dar: waiting.dailyReports.length,
        SK: site.linkedWaitingFor(nrp, 'SK').length,
        rkb: site.linkedWaitingFor(nrp, 'rkb').length,
      });
    })
    .get('/waitingApproval/:nrp', (c) => c.json({ data: waitingFor(site, c.req.param('nrp')).revisions }))
    .get('/waitingApprovalP2h/:nrp', (c) => c.json({ data: waitingFor(site, c.req.param('nrp')).unitChecks }))
    .get('/waitingApprovalCuti/:nrp', (c) => c.json(waitingFor(site, c.req.param('nrp')).leaveRequests))
    .get('/waitingApprovalIzin/:nrp', (c) => c.json(waitingFor(site, c.req.param('nrp')).permitRequests))
    .get('/waitingApprovalDar/:nrp', (c) => c.json({ data: waitingFor(site, c.req.param('nrp')).dailyReports }))
    .get('/apprP2hDetail', (c) => {
      // A query value is text, so the id is turned into text for the comparison.
      const check = site.unitChecks.find(({ id }) => String(id) === c.req.query('id'));
      if (!check) return c.json({ message: 'P2H tidak ada' }, 404);
      return c.json({ ...check, opt_nama: site.people.find(({ nrp }) => nrp === check.nrp)?.nama });
    })
    .post('/doApprovement', async (c) => {
      // A revision is found by employee and day, not by id. 1 approves it, 3 skips it, and any
      // other number refuses it.
      for (const { nrp = '', tanggal = '', isReject } of await decisionsOf(c))
        if (isReject !== LATER) site.decideRevision(nrp, tanggal, isReject === YES);
      return c.json({ message: 'Persetujuan berhasil disimpan' });
    })
    .post('/doApprovementP2h', (c) => answer(c, site.unitChecks))
    .post('/doApprovementCuti', (c) => answer(c, site.leaveRequests))
    .post('/doApprovementIzin', (c) => answer(c, site.permitRequests))
    .post('/doApprovementDar', async (c) => {
      // Daily reports carry isApprove where the others carry isReject. 1 gives "Approved", 2 gives
      // "Rejected", and 3 keeps the report "Waiting", and so on the list.
      for (const { id, isApprove } of await decisionsOf(c)) {
        const report = site.dailyReports.find((report) => report.id === id);
        if (report && Number(isApprove) !== LATER) report.status = Number(isApprove) === NO ? 'Rejected' : 'Approved';
      }
      return c.json({ message: 'Persetujuan berhasil disimpan' });
    });
