/*
 * Keeps the technical reports and their attached files in memory, and carries each report through
 * its two approvals. Filing adds a report that waits for the group leader; a decision moves it on
 * to the section head or ends it. When the book is made, it fills itself with past reports by the
 * same two functions that later callers use, so numbers and statuses come about in one way. The
 * files must be kept first, as the reports refer to them by name.
 */
import type { TarReport } from '@/services/fin/technicalReports';
import { dateText } from '../attendance/book.ts';
import { minuteText, type Unit } from '../operation/book.ts';
import { type Person, people } from '../people.ts';
import { pdf } from '../sendPdf.ts';
import { pictureOf } from '../sendPicture.ts';
import { type DataUnit, dataUnitOf } from './dataUnits.ts';

type Attachment = { extension: string; filename: string };

/** As its author sends it. A figure that was no number is null. */
export type FiledReport = Omit<TarReport, 'idBreakdown' | 'hourMeter' | 'attachments'> & {
  idBreakdown: string;
  hourMeter: number;
  attachments: Attachment[];
};

/** Group leaders decide first, then section heads. */
type TechnicalReport = FiledReport & {
  id: number;
  noSurat: string;
  /** Its author, if anybody knows. */
  nrp?: string;
  /**
   * Worked out when the report is filed and kept with it, so a later change of the unit or
   * breakdown doesn't alter it.
   */
  dataUnit: DataUnit;
  /**
   * Runs from Waiting GL through Waiting SH to Approved. A refusal at either level ends in
   * Rejected, and no decision leads out of the last two.
   */
  status: 'Waiting GL' | 'Waiting SH' | 'Approved' | 'Rejected';
  approvals: { approvedByGl?: string; nameGl?: string; approvedBySh?: string; nameSh?: string };
};

const [JOKO, DEDI] = ['52066', '52110'];

/** Written before the practice begins, with what has been decided since: by the group leader, then by the section head. */
const PAST: [hoursAgo: number, nrp: string | undefined, cn: string, problem: string, ...isApproved: boolean[]][] = [
  [1900, JOKO, 'EX2038', 'Swing motor bocor', true, true],
  [1130, JOKO, 'EX2038', 'Swing motor bocor', true, true],
  [910, JOKO, 'DT4019', 'Engine overheat', false],
  [580, JOKO, 'DZ1104', 'Track shoe retak', true, true],
  [390, DEDI, 'DT4012', 'Ban kanan depan sobek', true, true],
  [220, JOKO, 'DT4007', 'Transmission slip', true, false],
  [70, JOKO, 'DT4107', 'Lampu kerja mati', true, true],
  [26, DEDI, 'EX2038', 'Swing motor bocor', true],
  [22, JOKO, 'DZ1104', 'Track link putus', true],
  [14, JOKO, 'DT4021', 'Engine overheat'],
  [12, DEDI, 'EX2041', 'Hydraulic pump noise'],
  [9, undefined, 'DT4007', 'Transmission slip'],
];

/** What the practice's own reports have found. */
function analysisOf({ bd_parts }: DataUnit) {
  // The first part carries the reported remark, the second the cause looked up for it. "Engine
  // overheat" becomes the issue, and the stuck Thermostat its explanation.
  const [failed, cause] = bd_parts;
  return {
    issue: failed.partProblem,
    failureAnalysis: `${cause.part} ${cause.partProblem.toLowerCase()} sebelum jadwal penggantian`,
    recomendationPreventiveAction: `Periksa ${cause.part} setiap service 250 jam`,
    correctionMade: `Ganti ${cause.part}, uji jalan 30 menit, normal`,
    timeCorrectionMade: 6,
    mainParts: bd_parts.map(({ part, partProblem }, place) => ({
      partName: part,
      partNumber: `707-99-7219${place}`,
      qty: 1 + place,
      remarkProblem: partProblem,
    })),
  };
}

/** The technical analysis reports of the site, the newest last, and what is attached to them. */
export function technicalReportBook(now: () => Date, unitOf: (cn: string) => Unit | undefined) {
  const technicalReports: TechnicalReport[] = [];
  const technicalFiles = new Map<string, Blob>();

  /** Under a name of its own: those of the phones repeat. */
  function keepTechnicalFile(file: Blob): Attachment {
    // What follows the slash of the media type: application/pdf gives pdf.
    const extension = file.type.replace(/.*\//, '');
    // Files are never removed, so the count gives a fresh number, provided it is read before the
    // file is added.
    const filename = `tar-${technicalFiles.size + 1}.${extension}`;
    technicalFiles.set(filename, file);
    return { extension, filename };
  }

  function fileTechnicalReport(report: FiledReport, dataUnit: DataUnit, nrp?: string, time = now()) {
    // Numbers run on from 62 without gaps because reports are never taken out: the fourth is 65,
    // and its noSurat starts with TAR-065.
    const id = 62 + technicalReports.length;
    const [year, month] = dateText(time).split('-');
    const noSurat = `TAR-${String(id).padStart(3, '0')}-${month}-${year}`;
    // The spread comes first, so that the book's own id, author, status and approvals win over
    // fields of the same name in what was sent.
    technicalReports.push({ ...report, id, noSurat, nrp, dataUnit, status: 'Waiting GL', approvals: {} });
    return id;
  }

  /** Does nothing unless the report waits for this person's level. */
  function decideTechnicalReport(id: number, { level, nama }: Person, isApproved: boolean, time = now()) {
    // The status must name the person's own level. So a section head can't go before the group
    // leader, a second decision changes nothing, and people of other levels find no report.
    const report = technicalReports.find((report) => report.id === id && report.status === `Waiting ${level}`);
    if (!report) return;
    const isLast = level === 'SH';
    const decision = `${isApproved ? 'Approved' : 'Rejected'} ${minuteText(time)}`;
    // Sets the names of one level only; the group leader's decision stays when the section head's
    // is added.
    Object.assign(
      report.approvals,
      isLast ? { approvedBySh: decision, nameSh: nama } : { approvedByGl: decision, nameGl: nama },
    );
    if (isApproved) report.status = isLast ? 'Approved' : 'Waiting SH';
    else report.status = 'Rejected';
  }

  // Kept before the loop below, since the past reports all share this one list of three files.
  const attachments = [
    pictureOf('jumbotron/distance.png'),
    pictureOf('goods/wrench.png'),
    new Blob([pdf(['BERITA ACARA PEMERIKSAAN KOMPONEN'])], { type: 'application/pdf' }),
  ].map(keepTechnicalFile);
  // Group leader first, in the same order as the decisions at the end of each PAST row.
  const leaders = ['GL', 'SH'].flatMap((level) => people.find((person) => person.level === level) ?? []);

  for (const [place, [hoursAgo, nrp, cn, problem, ...decisions]] of PAST.entries()) {
    // A row whose unit is unknown is left out. Its place still counts for idBreakdown, but no
    // report number is used up.
    const unit = unitOf(cn);
    if (!unit) continue;
    // Counts from the moment of filing: for a report of 26 hours ago, 4 gives the time 22 hours
    // ago.
    const hoursLater = (hours: number) => new Date(now().getTime() + (hours - hoursAgo) * 3_600_000);
    // Takes the unit to have run half of the time since: 580 hours ago its meter stood 290 lower.
    const hourMeter = Math.floor(unit.hm - hoursAgo / 2);
    const dataUnit = dataUnitOf(unit, hourMeter, problem);
    const report = {
      ...analysisOf(dataUnit),
      supervisorName: '21102',
      date: dateText(hoursLater(0)),
      hourMeter,
      odoMeter: 0,
      idBreakdown: `BD-${4089 + place}`, // older than those of the units' book
      codeNumber: cn,
      attachments,
    };
    const id = fileTechnicalReport(report, dataUnit, nrp, hoursLater(0));
    for (const [place, leader] of leaders.entries()) {
      // Undefined means not decided yet and must not be taken for false, which rejects. "true,
      // false" is approved after 4 hours and rejected after 8; a lone true is left at Waiting SH.
      const isApproved = decisions[place];
      if (isApproved !== undefined) decideTechnicalReport(id, leader, isApproved, hoursLater(4 + 4 * place));
    }
  }
  return { technicalReports, technicalFiles, keepTechnicalFile, fileTechnicalReport, decideTechnicalReport };
}
