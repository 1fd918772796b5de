/*
 * Pins down what each kind of report sends, when it may be sent and how its lists and history are
 * read. The shared entries below are complete reports without a photo; the tests add the photo or
 * replace single entries. Since the kinds are plain definitions, everything runs through the
 * helpers of `report`, with no screen drawn.
 */
import { expect, test } from '@playwright/test';
import { canSend, isShown, type Report, toHistoryItem, toLists, type Values } from '../report/report';
import { coaching } from './coaching';
import { criticalTask } from './criticalTask';
import { inspection } from './inspection';
import { observation } from './observation';
import { safetyMeeting } from './safetyMeeting';
import { unsafeAct } from './unsafeAct';
import { unsafeCondition } from './unsafeCondition';
import { wakeUpCall } from './wakeUpCall';

const photo = { uri: 'blob:1', name: 'a.png', type: 'image/png' };
/**
 * Months count from 0, so this is 9 March at 7:05 local time, which the critical task sends as its
 * hour.
 */
const sender = { nrp: '12345', dept: 'PRD', now: new Date(2024, 2, 9, 7, 5), tanggal: '2024-03-09' };
const option = (code: unknown, name = 'Nama', record = {}) => ({ id: 0, code, name, record });
/**
 * The record has a `tugas` of its own. In the observation the answer's 'Ya' replaces it, while the
 * inspection, which answers `kondisi`, still sends the 'x'. `component_name` must not turn up in
 * either response.
 */
const row = (answer: object) => ({
  record: { id: 1, item: 'Rem', tugas: 'x', component_name: 'Kabin' },
  name: '',
  answer,
});

/**
 * One code is a number and the other a text of digits, which shows where quotes are added: 11
 * stays bare, while '20455' gets quotes only in the kinds that use `quoted`.
 */
const [place, person] = [option(11, 'Workshop'), option('20455', 'Slamet', { posisi: 'GL' })];
const unsafe = { lokasi: place, kta: option(31), tta: option(31), nama: person, status: 'Open' };
/**
 * The topic is a single space on purpose: a blank but not empty text is enough.
 */
const meeting = { company: option('A1'), kategori: option('7', 'P5M'), lokasi: place, topik: ' ', peserta: '12' };
const talk = { lokasi: place, nama: person, keterangan: ' ' };
const call = { lokasi: place, nama: person, unit: option('DT4003'), kondisi: option(2), hasil: option('x') };
/**
 * An observation asks for no hazard code, so null there doesn't hold it back; the inspection's
 * item below needs one.
 */
const tasks = [row({ tugas: 'Ya', hazard: null, keterangan: '' })];
const items = [row({ kondisi: 'NA', hazard: 'H', keterangan: 'retak' })];
const observed = { form: option(901, 'Observasi HD'), nama: person, unit: option('DT4003'), soal: tasks, catatan: '' };
const inspected = { form: option('951'), lokasi: place, soal: items, catatan: ' ' };

/**
 * Each body lists the parts in the order in which they are sent, so moving a part in `toParts`
 * fails the test as well.
 */
const bodies: [kind: string, Report, Values, body: string][] = [
  [
    'unsafe condition',
    unsafeCondition,
    { ...unsafe, desk: '' },
    'nrp=12345 dept=PRD lokasi=11 detail=null tanggal=2024-03-09 kategori=31 pic=20455 desk= receipt',
  ],
  [
    'unsafe act',
    unsafeAct,
    { ...unsafe, detail: 'Bay 3' },
    'nrp=12345 dept=PRD lokasi=11 detail=Bay 3 tanggal=2024-03-09 tta=31 pic=20455 desk=null receipt',
  ],
  [
    'wake-up call',
    wakeUpCall,
    call,
    'nrp=12345 unit="DT4003" operator=20455 kondisi=2 hasil="x" receipt tanggal=2024-03-09 catatan=null lokasi=11 detail=null',
  ],
  [
    'critical task',
    criticalTask,
    { lokasi: place, temuan: ' ' },
    'tanggal=2024-03-09 jam=7:05 pekerjaan=null lokasi=11 nrp=12345 receipt detail=null catatan= ',
  ],
  [
    'safety meeting',
    safetyMeeting,
    meeting,
    'comp="A1" lokasi=11 detail=null id_kategori=7 topik=  peserta=12 nrp=12345 tanggal=2024-03-09 kategori=P5M receipt',
  ],
  [
    'coaching',
    coaching,
    { ...talk, materi: { pribadi: true, keluarga: false } },
    'coaching="20455" dept=PRD lokasi=11 tanggal=2024-03-09 start=00:00 end=00:00 pribadi=true keluarga=false ' +
      'pekerjaan=null keterangan=  pembuat=12345 receipt',
  ],
  [
    'observation',
    observation,
    observed,
    'nrp=12345 observasi_nrp="20455" observasi_nama="Slamet" observasi_jabatan="GL" observasi_unit=DT4003 ' +
      'tanggal=2024-03-09 id_observasi=901 form_observasi=Observasi HD ' +
      'response=[{"id":1,"item":"Rem","tugas":"Ya","hazard":null,"keterangan":""}] catatan= receipt',
  ],
  [
    'inspection',
    inspection,
    inspected,
    'nrp=12345 dept=PRD lokasi=11 tanggal=2024-03-09 id_inspeksi="951" ' +
      'response=[{"id":1,"item":"Rem","tugas":"x","kondisi":"NA","hazard":"H","keterangan":"retak"}] catatan=  receipt',
  ],
];

for (const [kind, report, entries, body] of bodies)
  test(`the parts of a report: ${kind}`, () => {
    const parts = Object.entries(report.toParts({ ...entries, photo }, sender));
    // The photo shows as its bare part name, provided that the very same object was passed on.
    // Undefined and null both read as null, which keeps them apart from an empty text.
    expect(parts.map(([part, value]) => (value === photo ? part : `${part}=${value ?? null}`)).join(' ')).toBe(body);
    expect(canSend(report, { ...entries, photo })).toBe(true);
    // The same entries without the photo: no kind may be sent without one.
    expect(canSend(report, entries)).toBe(false);
  });

test('what a report waits for', () => {
  // The first item is complete; the second has a verdict but no hazard code, which is enough to
  // stop an inspection.
  const unanswered = [...items, row({ kondisi: 'Ya', hazard: null, keterangan: '' })];
  // Each row names a report, entries that suffice and the one change that must stop it. The row is
  // sent once without the change, so that a failure can only come from that change.
  for (const [report, entries, missing] of [
    [unsafeCondition, unsafe, { status: undefined }],
    [unsafeAct, unsafe, { nama: undefined }],
    [wakeUpCall, call, { hasil: undefined }],
    [criticalTask, { lokasi: place, temuan: 'a' }, { temuan: '' }],
    [safetyMeeting, meeting, { peserta: '00' }],
    [safetyMeeting, meeting, { peserta: ' ' }],
    [safetyMeeting, meeting, { peserta: undefined }],
    [safetyMeeting, meeting, { topik: '' }],
    [coaching, talk, { keterangan: '' }],
    [observation, observed, { catatan: undefined }],
    [observation, observed, { unit: undefined }],
    [observation, observed, { soal: undefined }],
    [inspection, inspected, { catatan: '' }],
    [inspection, inspected, { lokasi: undefined }],
    [inspection, inspected, { soal: unanswered }],
  ] as [Report, Values, Values][]) {
    expect(canSend(report, { ...entries, photo })).toBe(true);
    expect(canSend(report, { ...entries, photo, ...missing }), `${report.title} ${JSON.stringify(missing)}`).toBe(
      false,
    );
  }
  // Only a count of zero stops a meeting. 'abc' becomes NaN, which isn't 0, and passes.
  expect(canSend(safetyMeeting, { ...meeting, photo, peserta: 'abc' })).toBe(true);
  // A form without questions has nothing left to answer, so its empty checklist passes.
  expect(canSend(inspection, { ...inspected, photo, soal: [] })).toBe(true);
});

test('the note shows once what it is about is there', () => {
  // Place and result are missing and the note still shows: it waits for less than sending does.
  // Without the photo, as in the next line, it stays hidden.
  expect(isShown(wakeUpCall, 'temuan', { ...call, photo, hasil: undefined, lokasi: undefined })).toBe(true);
  expect(isShown(wakeUpCall, 'temuan', call)).toBe(false);
  expect(isShown(criticalTask, 'temuan', { photo })).toBe(false);
  // An empty list counts as answered, but one open verdict hides the note, and so does a missing
  // hazard code in an inspection.
  expect(isShown(observation, 'catatan', { soal: [], photo })).toBe(true);
  expect(isShown(observation, 'catatan', { soal: [row({ tugas: null })], photo })).toBe(false);
  expect(isShown(inspection, 'catatan', { soal: [row({ kondisi: 'Ya', hazard: null })], photo })).toBe(false);
});

test('a form needs all its lists, and a history takes each value from its own field', () => {
  // Lacks `status` on purpose. The unsafe condition names it in `alsoNeeds`, so the reply is
  // refused until that list is there, even an empty one.
  const reply = {
    lokasi: [],
    kta: [],
    nama: [
      { nrp: '1', nama: 'N', posisi: 'P' },
      { nrp: '2', nama: 'M', posisi: null },
    ],
  };
  expect(() => toLists(unsafeCondition, reply)).toThrow();
  // Name and position are joined by two underscores, which stay when the position is null.
  expect(toLists(unsafeCondition, { ...reply, status: [] }).nama).toMatchObject([
    { code: '1', name: 'N__P' },
    { name: 'M__' },
  ]);
  // Here the department is read from `cn` and the status from `kondisi`. `toEqual` passes over
  // undefined properties, so values that the record doesn't have needn't be listed.
  expect(
    toHistoryItem(wakeUpCall, { id: 7, cn: 'DT1', lokasi: 'Pit', kondisi: 'Fatigue', foto_evidance: 'f' }),
  ).toEqual({
    id: 7,
    dept: 'DT1',
    lokasi: 'Pit',
    lokasi_dtl: '',
    tta: '',
    status: 'Fatigue',
    foto: 'f',
  });
});
