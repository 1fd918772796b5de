/*
 * Checks how typed entries become the report that is sent, when they count as complete, how photos
 * are named and how failures are worded. Most cases start from one complete set of entries and
 * change a copy in a single spot. The functions under test are called directly, without a page or
 * a server.
 */
import { expect, test } from '@playwright/test';
import { RequestFailure } from '@/services/http';
import { explainFailure, isComplete, noDetailInfo, type TarEntries, toTarImage, toTarReport } from './tarReport';

/**
 * Complete as it stands, so a test that spoils one field sees the effect of that field alone.
 */
const entries: TarEntries = {
  unitInput: { date: new Date('2026-03-02T14:00+07:00'), hourMeter: '18262.5', odoMeter: '0' },
  idBreakDown: 'BD-4101',
  codeNumber: 'EX2038',
  mainParts: [{ partName: 'Swing motor', partNumber: '706-7K', qty: '2', remarkProblem: 'Bocor' }],
  detailInfo: {
    issue: 'Swing lambat',
    failureAnalysis: 'Seal aus',
    recomendationPreventiveAction: 'Periksa tiap 250 jam',
    correctionMade: 'Ganti seal',
    timeCorrectionMade: '6',
    supervisorName: 'Hendra',
    nrp: '0021102',
  },
  selectedImages: [{ uri: 'file:///cache/a.jpg', name: 'a.jpg', type: 'image/jpeg' }],
};

// Compares the JSON text rather than the object, because equality of objects would not notice a
// changed order of fields. The supervisor's number stays a text and keeps its leading zeros.
test('a report names its supervisor by number, and its fields stand in their order', () => {
  const attachments = [{ extension: 'jpeg', filename: 'tar-4.jpeg' }];
  expect(JSON.stringify(toTarReport(entries, attachments))).toBe(
    '{"issue":"Swing lambat","failureAnalysis":"Seal aus","recomendationPreventiveAction":"Periksa tiap 250 jam",' +
      '"correctionMade":"Ganti seal","timeCorrectionMade":6,"supervisorName":"0021102","date":"2026-03-02T07:00:00.000Z",' +
      '"hourMeter":18262.5,"odoMeter":0,"idBreakdown":"BD-4101","codeNumber":"EX2038","mainParts":[{"partName":' +
      '"Swing motor","partNumber":"706-7K","qty":2,"remarkProblem":"Bocor"}],"attachments":[{"extension":"jpeg",' +
      '"filename":"tar-4.jpeg"}]}',
  );
});

// The first comma turns into a point before the text is read. "1.234,5" becomes "1.234.5", which
// is no number and gives null, while a lone blank reads as 0.
for (const [typed, sent] of [
  ['1,5', 1.5],
  [' 48.25 ', 48.25],
  ['1.234,5', null],
  ['-', null],
  [' ', 0],
] as const)
  test(`the hours "${typed}"`, () => {
    const detailInfo = { ...entries.detailInfo, timeCorrectionMade: typed };
    expect(toTarReport({ ...entries, detailInfo }, []).timeCorrectionMade).toBe(sent);
  });

// 05:30 at +07:00 is 22:30 of the day before in universal time, so an instant within the right day
// is sent instead. 07:00 is exactly midnight of the same day and goes out unchanged.
for (const [picked, sent] of [
  ['2026-03-02T05:30+07:00', '2026-03-02T05:00:00.000Z'],
  ['2026-03-02T07:00+07:00', '2026-03-02T00:00:00.000Z'],
] as const)
  test(`a report of ${picked} carries that day`, () => {
    const unitInput = { ...entries.unitInput, date: new Date(picked) };
    expect(toTarReport({ ...entries, unitInput }, []).date).toBe(sent);
  });

// Only an empty text counts as missing, so a single blank passes. The supervisor's number is left
// out of the loop because isComplete does not look at it.
test('a report needs a part, a photo, every text and a supervisor', () => {
  const { detailInfo } = entries;
  expect(isComplete({ ...entries, detailInfo: { ...detailInfo, issue: ' ' } })).toBe(true);
  expect(isComplete({ ...entries, mainParts: [] })).toBe(false);
  expect(isComplete({ ...entries, selectedImages: [] })).toBe(false);
  for (const key of Object.keys(noDetailInfo).filter((key) => key !== 'nrp'))
    expect(isComplete({ ...entries, detailInfo: { ...detailInfo, [key]: '' } }), key).toBe(false);
});

// The name comes from the end of the path and the type from the picked name. A path that ends in a
// slash falls back to "upload", and a name without letters after its last dot counts as jpg.
for (const [uri, picked, name, type] of [
  ['file:///cache/1f3.jpeg', 'IMG_1.jpg', '1f3.jpeg', 'image/jpeg'],
  ['/cache/1f3.png', 'IMG.1.png', '1f3.png', 'image/png'],
  ['file:///cache/', 'IMG_1', 'upload.jpg', 'image/jpeg'],
  ['file:///cache/', 'IMG_1.', 'upload.jpg', 'image/jpeg'],
] as const)
  test(`the photo ${picked} at ${uri}`, () => {
    const image = toTarImage({ uri, name: picked, type: '' });
    expect(image).toEqual({ uri: expect.stringMatching(/^file:\/\/\/cache/), name, type });
  });

/**
 * Written out here instead of imported, so that a change of wording shows up as a failing test.
 */
const REFUSED = 'Gagal menambahkan TAR. Silakan coba lagi.';
const UNANSWERED = 'Tidak ada respons dari server. Periksa koneksi Anda.';
const DOUBT = 'Permintaan ini mungkin sudah tercatat. Periksa riwayat sebelum mengirim lagi.';

// With a status the service's own words win, the nested message before the outer one. With only a
// code there was no answer. The rows marked true expect the warning that the request may already
// be recorded.
test('a failure is told in the words of the service, or says whether trying again is safe', () => {
  for (const [failure, text] of [
    [new RequestFailure('x', 'X', 422, { error: { message: 'HM salah' }, message: 'Gagal' }), 'HM salah'],
    [new RequestFailure('x', 'X', 422, { error: { message: '' }, message: 'Gagal' }), 'Gagal'],
    [new RequestFailure('x', 'X', 500, 'oops'), REFUSED],
    [new RequestFailure('x', 'X', 504, '', true), `Gagal menambahkan TAR. ${DOUBT}`],
    [new RequestFailure('x', 'ERR_NETWORK'), UNANSWERED],
    [new RequestFailure('x', 'ECONNABORTED', undefined, undefined, true), `${UNANSWERED} ${DOUBT}`],
    [new RequestFailure('Site belum dipilih'), 'Site belum dipilih'],
    [new Error(''), REFUSED],
  ] as const)
    expect(explainFailure(failure)).toBe(text);
});
