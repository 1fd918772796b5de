/*
 * Serves the daily activity reports of mechanics: the choices for the form, the breakdowns that
 * stood on a chosen day, the saving of a report, and two views of those saved. The form is filled
 * in steps: a day with working hours yields the breakdown rows, a chosen row and type of work
 * yield activities and supervisors, and the insert stores the outcome. Activities travel as
 * numbers built from list positions, so the steps must agree on the offset. Reports, breakdowns
 * and people all come from the one site object handed in.
 */
import { Hono } from 'hono';
import type { Site } from '../site.ts';
import { activities, hoursOf } from './reportBook.ts';

/**
 * Ids are counted from the position, here from 31, so 'Support' is 33. Reordering a list changes
 * what an id means.
 */
const sections = ['Track', 'Wheel', 'Support', 'Tyre', 'Fabrikasi'];
const components = ['Engine', 'Hydraulic', 'Undercarriage', 'Electrical & AC', 'Tyre', 'Attachment'];
const damages = ['Bocor', 'Aus', 'Patah', 'Overheat', 'Lepas', 'Putus'];
const statuses = ['Selesai', 'Menunggu part', 'Dilanjutkan shift berikutnya'];

const NON_UNIT = 'Non Unit';

/**
 * Rounds to one decimal, and Number drops a trailing zero: 3.75 becomes "3.8 jam" and 4 stays "4
 * jam", not "4.0 jam".
 */
const hoursText = (hours: number) => `${Number(hours.toFixed(1))} jam`;

/** What the mechanics have done on which unit, day by day. */
export function dailyReportApi(site: Site) {
  // Without a number nothing matches, so a missing query parameter gives an empty list rather than
  // everybody's reports.
  const reportsOf = (nrp?: string) => site.dailyReports.filter((report) => report.nrp === nrp);

  /** All that stood on a day, whoever repaired it. */
  const breakdownsOn = (day: string) =>
    site.breakdowns.filter(
      ({ bd_date, rfu_date }) => bd_date.slice(0, 10) <= day && (rfu_date ?? '9').slice(0, 10) >= day,
    );

  return new Hono()
    .get('/darFormDefault/:nrp', (c) =>
      c.json({
        jenis_wo: Object.keys(activities).map((jenis_wo) => ({ jenis_wo })),
        section: sections.map((name_section, place) => ({ id_section: 31 + place, name_section })),
        component: components.map((name_component, place) => ({ id_component: 61 + place, name_component })),
        damage: damages.map((name_damage, place) => ({ id_damage: 81 + place, name_damage })),
      }),
    )
    .post('/darDataCNnRoster', async (c) => {
      const { nrp = '', tanggal = '' } = (await c.req.json()) as Record<string, string>;
      if (!site.hasWorkingHours(nrp, tanggal)) return c.json({ message_roster: 'Incorrect Roster..', bd: [] });
      // The first row stands for work on no unit, so there is something to choose even on a day
      // without breakdowns.
      return c.json({
        message_roster: 'OK',
        roster: 'A1',
        bd: [
          { id_bd: NON_UNIT, tanggal, code_unit: '-' },
          ...breakdownsOn(tanggal).map(({ id_bd, bd_date, cn }) => ({
            id_bd,
            tanggal: bd_date.slice(0, 10),
            code_unit: cn,
          })),
        ],
      });
    })
    .post('/showOpenbyCN', async (c) => {
      const { id_bd, jenis_wo = '' } = (await c.req.json()) as Record<string, string>;
      // An id that belongs to no breakdown is no error: the answer then carries '-' as the unit
      // and null for the reading and dates.
      const breakdown = site.breakdowns.find((breakdown) => breakdown.id_bd === id_bd);
      const leaders = site.people.filter(({ level }) => level === 'GL');
      return c.json({
        activity: (activities[jenis_wo] ?? []).map((name_activity, place) => ({
          id_activity: 201 + place,
          name_activity,
        })),
        status_pekerja: statuses.map((status, place) => ({ id_status: place + 1, status })),
        pengawas_all: leaders.map(({ nrp, nama }) => ({ nrp_gl: nrp, nama_gl: nama })),
        code_unit: breakdown?.cn ?? '-',
        nrp_pengawas: leaders[0]?.nrp,
        nama_pengawas: leaders[0]?.nama,
        hm_bd_start: breakdown?.hm_bd_start ?? null,
        bd_date: breakdown?.bd_date ?? null,
        rfu_date: breakdown?.rfu_date ?? null,
      });
    })
    .post('/darInsert', async (c) => {
      const report = (await c.req.parseBody()) as Record<string, string>;
      const { nrp = '', tanggal = '', time_start = '', time_stop = '', jenis_wo = '', keterangan = '' } = report;
      if (!site.hasWorkingHours(nrp, tanggal)) return c.json({ status: 0, message: 'Roster tidak ditemukan' });
      // The activity id is turned back into a position with the same 201 that showOpenbyCN adds:
      // 202 under 'General' is position 1, 'Safety talk'. An unknown type or id is stored as an
      // empty activity.
      site.addReport({
        nrp,
        tanggal,
        time_start,
        time_stop,
        jenis_wo,
        code_unit: report.code_unit ?? '-',
        activity: activities[jenis_wo]?.[Number(report.id_activity) - 201] ?? '',
        keterangan,
        nrp_pengawas: report.nrp_pengawas ?? '',
      });
      return c.json({ status: 1, message: 'DAR berhasil disimpan' });
    })
    .get('/darHistory/:nrp', (c) => {
      const days = Map.groupBy(reportsOf(c.req.param('nrp')), ({ tanggal }) => tanggal);
      // Dates written year first sort correctly as text, so comparing b with a puts the latest day
      // on top.
      return c.json(
        [...days]
          .map(([date, reports]) => ({
            date,
            jumlah_dar: reports.length,
            durasi: hoursText(reports.reduce((hours, report) => hours + hoursOf(report), 0)),
          }))
          .sort((a, b) => b.date.localeCompare(a.date)),
      );
    })
    .get('/listDarbyMonth', (c) =>
      c.json({
        data: reportsOf(c.req.query('nrp')).map((report) => ({
          tanggal: report.tanggal,
          awal: `${report.time_start}:00`,
          akhir: `${report.time_stop}:00`,
          jenis_wo: report.jenis_wo,
          unit: report.code_unit,
          aktifitas: `${report.activity}. ${report.keterangan}`,
          durasi: hoursText(hoursOf(report)),
          status: report.status,
        })),
      }),
    );
}
