/*
 * Checks the rules of the fitness form from start to finish: how the site's data becomes the first
 * state, which status the answers give, when the form is complete and what is sent. One set of
 * site data feeds them all, and later tests change single answers in a filled form built from it.
 */
import { expect, test } from '@playwright/test';
import type { FtwFormData } from '@/services/attendance/fitToWork';
import { buildStatement, calculateFitnessStatus, type FtwFormState, formatFtwData, isFormComplete } from './rules';

/**
 * Holds the odd cases that `formatFtwData` must survive. The null question is dropped and the rest
 * are numbered anew, the number 7 becomes text, '7.5' hours count as 7, and a missing day gives
 * NaN.
 */
const ftwData = {
  dialog: [{ question: 'Segar?' }, null, { question: 7 }],
  lokasi: [
    { id: 12, lokasi: 'Pit Utara' },
    { id: null, lokasi: 'Office' },
  ],
  jenis_obat: ['Flu', 'Batuk', 'Alergi', 'Antibiotik', 'Nyeri', 'Lainnya'].map((text) => ({ text })),
  h_min_satu: { durasi_tidur: '7.5', tanggal: '2026-03-01' },
  h_min_dua: null,
} as unknown as FtwFormData;

test('the form begins with what the site sends, odd entries and missing sleep included', () => {
  expect(formatFtwData(ftwData)).toMatchObject({
    dialogOptions: [
      { id: 0, question: 'Segar?' },
      { id: 1, question: '7' },
    ],
    lokasiOptions: [{ id: 0, code: 12, name: 'Pit Utara' }, { name: 'Office' }],
    jamTidurMin1: 7,
    jamTidurMin2: Number.NaN,
  });
});

const yes = { id: 0, question: 'Segar?', answer: 'true' } as const;
const no = { id: 1, question: 'Siap?', answer: 'false' } as const;
const open = { id: 2, question: 'Sadar?' };

// Five hours, a single "no", poor health or medicine is enough for OBSERVASI; four hours give
// UNFIT whatever the other answers are. An open question does not stand in the way of FIT, as
// completeness is a rule of its own, tested further down.
for (const [jamTidur, dialogOptions, sehat, obat, status] of [
  [6, [yes], 1, 2, 'FIT'],
  [6, [], 1, 2, 'FIT'],
  [6, [yes, open], 1, 2, 'FIT'],
  [6, [yes, no], 1, 2, 'OBSERVASI'],
  [5, [yes], 1, 2, 'OBSERVASI'],
  [6, [yes], 2, 2, 'OBSERVASI'],
  [6, [yes], 1, 1, 'OBSERVASI'],
  [4, [yes], 1, 2, 'UNFIT'],
  [4, [no], 2, 1, 'UNFIT'],
  [4, [yes], 1, undefined, undefined],
  [undefined, [yes], 1, 2, undefined],
  [6, [yes], undefined, 2, undefined],
] as const)
  test(`${jamTidur} hours, ${dialogOptions.map(({ id }) => id)}, health ${sehat}, medicine ${obat}: ${status}`, () =>
    expect(calculateFitnessStatus(jamTidur, [...dialogOptions], sehat, obat)).toBe(status));

const unanswered = formatFtwData(ftwData);
const [pit, office] = unanswered.lokasiOptions;
/**
 * Takes the first and the sixth kind; the sixth is the one whose description is sent along.
 */
const [flu, , , , , other] = unanswered.jenisObatOptions;

/**
 * The sleep of two days ago is still NaN here, and the form counts as complete all the same.
 * Yesterday's may be neither NaN nor 0.
 */
const filled: FtwFormState = {
  ...unanswered,
  dialogOptions: [yes, no],
  lokasi: pit,
  jamTidur: 6,
  sehat: 1,
  obat: 2,
  textObat: '',
  timeout: '04:05',
};

// Each row overrides the filled form, so one answer at a time decides. Medicine (`obat: 1`) needs
// a kind, but the first kind needs no description.
for (const [title, answers, isComplete] of [
  ['every answer', {}, true],
  ['no location', { lokasi: undefined }, false],
  ['an open question', { dialogOptions: [yes, open] }, false],
  ['no sleep on record for yesterday', { jamTidurMin1: Number.NaN }, false],
  ['no sleep at all yesterday', { jamTidurMin1: 0 }, false],
  ['no sleep chosen', { jamTidur: undefined }, false],
  ['no health', { sehat: undefined }, false],
  ['medicine of no kind', { obat: 1 }, false],
  ['medicine of the first kind', { obat: 1, jenisObat: flu }, true],
] as const)
  test(`a form with ${title} is ${isComplete ? '' : 'not '}complete`, () =>
    expect(isFormComplete({ ...filled, ...answers } as FtwFormState)).toBe(isComplete));

// The NaN of two days ago is sent as '0'. With `obat` at 2 there are no parts about the kind of
// medicine.
test('a statement has its parts in order', () => {
  expect(buildStatement(filled, '12345')).toEqual([
    ['nrp', '12345'],
    ['jam_bangun', '04:05'],
    ['istirahat_min_satu', '7'],
    ['istirahat_min_dua', '0'],
    ['lokasi_id', '12'],
    ['kondisi', '1'],
    ['obat', '2'],
    ['jam_istirahat', '6'],
    ['dialog', '[{"id":0,"question":"Segar?","answer":"true"},{"id":1,"question":"Siap?","answer":"false"}]'],
  ]);
});

for (const [jenisObat, textObat, parts] of [
  [other, 'Jamu', { jenis_obat: 'Lainnya', jenis_obat_text: 'Jamu' }],
  [other, '', { jenis_obat: 'Lainnya' }],
  [flu, 'Jamu', { jenis_obat: 'Flu' }], // typed before another kind was chosen
] as const)
  test(`medicine ${jenisObat?.name} described as "${textObat}" is sent as ${JSON.stringify(parts)}`, () => {
    // The office came without an id, so its `lokasi_id` is sent as an empty text and not left out.
    const statement = buildStatement({ ...filled, lokasi: office, obat: 1, jenisObat, textObat }, '12345');
    // Turning the parts into an object drops their order, which the test above has already
    // checked.
    const sent = Object.fromEntries(
      statement.filter(([part]) => part.startsWith('jenis_obat') || part === 'lokasi_id'),
    );
    expect(sent).toEqual({ lokasi_id: '', ...parts });
  });
