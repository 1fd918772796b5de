/*
 * Checks the rules of a medical claim without drawing anything: what is sent, when nothing may be
 * sent, which amounts are refused, and what a new choice clears. The cases start from one complete
 * entry and change a few fields, so a failing case points at those fields.
 */
import { expect, test } from '@playwright/test';
import type { ServerOption } from '@/utils/serverOption';
import {
  type ClaimEntries,
  chooseKind,
  chooseRelation,
  chooseSubClaim,
  convertString,
  exceedsLimits,
  type Known,
  maxClaimOf,
  toSubmission,
} from './claimEntry';

/**
 * The name equals the code, so a case finds the same kind by either of them.
 */
const option = (code: string, id = 0, record = {}): ServerOption => ({ id, code, name: code, record });
const [outpatient, dental, vaccine] = [option('RJL', 0), option('GIG', 1), option('VAK', 6)];
const [birth, lens] = [option('BER', 2), option('LEN', 3)];
/**
 * One nominal is a number and the other a text with decimals; the limits below come out as plain
 * digits from both.
 */
const subClaims = [option('S1', 0, { nominal: 250_000 }), option('S2', 1, { nominal: '400000.00' })];
const [first, second] = subClaims as [ServerOption, ServerOption];

const image = { uri: 'receipt.jpg', name: 'receipt.jpg', type: 'image/jpeg' };
const entries: ClaimEntries = {
  kind: { option: outpatient, relation: option('IST', 1) },
  nilaiClaim: '150000',
  tglBerobat: '2024-03-05',
  image,
};
const form = { id_claim: 88101, jenis: [], plafonSkrg: '1000000', gender: 'L', maritalStatus: 'Menikah' };
const known: Known = { form, patient: 'Dewi Lestari', isPublicNetwork: true };

/**
 * Gives the parts as one line, in order, or undefined when toSubmission refuses. The photo is
 * recognised by identity, so it has to be the very object that went in.
 */
const textOfItem = (change: Partial<ClaimEntries>, others: Partial<Known> = {}) =>
  toSubmission({ ...entries, ...change }, { ...known, ...others })
    ?.map(([part, value]) => `${part}=${value === image ? 'photo' : value}`)
    .join(' ');
/**
 * Leaves the amount undefined, as if nobody had typed one, and uses the kind itself as the
 * relation, since any option will do there.
 */
const of = (option: ServerOption, subClaim?: ServerOption) => ({
  kind: { option, subClaim, relation: option },
  nilaiClaim: undefined,
});

test('a receipt goes up part by part', () => {
  expect(textOfItem({})).toBe(
    'id_claim=88101 nama=Dewi Lestari kode_hub=IST kode_claim=RJL amount=150000 tgl_kwitansi=2024-03-05 ' +
      'is_public=true receipt=photo sub_claim=na',
  );
  // An emptied name is sent as it is; it does not fall back to the known patient.
  expect(textOfItem({ namaPasien: '' }, { isPublicNetwork: false })).toMatch(/nama= .* is_public=false /);
  // Nobody typed an amount here, so the nominal of S2, "400000.00", goes up as 400000.
  expect(textOfItem(of(lens, second), { subClaims })).toMatch(/amount=400000 .* sub_claim=S2$/);
  // BER takes its 250000 from the first sub-claim, yet sends none as chosen.
  expect(textOfItem(of(birth), { subClaims })).toMatch(/amount=250000 .* sub_claim=na$/);
  // An empty list means that there is no limit, so the typed 1 may go. In the last case of the
  // next table the list is not known at all, and the same entry is held back.
  expect(textOfItem({ ...of(birth), nilaiClaim: '1' }, { subClaims: [] })).toMatch(/amount=1 .* sub_claim=na$/);
});

for (const [name, change, others] of [
  ['a kind', { kind: undefined }, {}],
  ['a relation', { kind: { option: outpatient } }, {}],
  ['the name that is on its way', {}, { patient: undefined }],
  ['an amount', { nilaiClaim: '' }, {}],
  ['a photo', { image: undefined }, {}],
  ['a sub-claim', of(lens), { subClaims }],
  ['the limit of a typed amount', { ...of(birth), nilaiClaim: '1' }, {}],
] as const)
  test(`no receipt without ${name}`, () => expect(textOfItem(change, others)).toBeUndefined());

// LEN and BER stop at a nominal well below the balance of 1000000: 400000 for S2, and 250000 for
// the first sub-claim. RJL and GIG stop at the balance itself, and VAK passes even at nine times
// as much.
for (const [kind, nilaiClaim, isRefused] of [
  [of(lens, second), '400000', false],
  [of(lens, second), '400001', true],
  [of(birth), '250001', true],
  [of(outpatient), '1000000', false],
  [of(outpatient), '1000001', true],
  [of(dental), '1000001', true],
  [of(vaccine), '9000000', false],
] as const)
  test(`${kind.kind.option.code}: ${nilaiClaim} is ${isRefused ? 'refused' : 'accepted'}`, () => {
    const offered = ['BER', 'LEN'].includes(kind.kind.option.name) ? subClaims : undefined;
    // The amount comes last in the spread because `of` brings an undefined one that would
    // otherwise win.
    expect(exceedsLimits({ ...entries, ...kind, nilaiClaim }, { form, subClaims: offered })).toBe(isRefused);
    // With an empty balance even 9000000 for RJL is not refused: an unknown balance is no balance
    // of zero.
    expect(exceedsLimits({ ...entries, ...of(outpatient), nilaiClaim }, { form: { ...form, plafonSkrg: '' } })).toBe(
      false,
    );
  });

test('another choice takes along what hung on the last one', () => {
  const typed: ClaimEntries = { ...entries, namaPasien: 'Dewi' };
  // The relation and the typed name go with the old kind, while the amount of 150000 stays, as
  // neither kind has sub-claims.
  expect(chooseKind(typed, vaccine)).toEqual({ ...entries, kind: { option: vaccine }, namaPasien: undefined });
  // Going to LEN or coming from it drops the amount, because it was measured against another
  // limit.
  expect(chooseKind(typed, lens).nilaiClaim).toBeUndefined();
  expect(chooseKind({ ...typed, kind: { option: lens } }, vaccine).nilaiClaim).toBeUndefined();
  expect(chooseRelation(typed, first)).toMatchObject({
    kind: { option: outpatient, relation: first },
    nilaiClaim: '150000',
  });
  // The name belonged to the person of the former relation.
  expect(chooseRelation(typed, first).namaPasien).toBeUndefined();

  const withLens = chooseKind(typed, lens);
  // Before a sub-claim is chosen the first one sets the limit; choosing S2 then raises it from
  // 250000 to 400000.
  expect(maxClaimOf(withLens, subClaims)).toBe('250000');
  expect(maxClaimOf(chooseSubClaim({ ...withLens, nilaiClaim: '1' }, second), subClaims)).toBe('400000');
  // Without a list the limit is the empty string, not undefined.
  expect(maxClaimOf(withLens)).toBe('');
});

// Dots only group and are dropped, whereas a comma ends the amount, so ",50" does not add two
// digits. A minus sign and leading zeros vanish, which leaves nothing of a lone 0.
for (const [text, amount] of [
  ['1.500.000', '1500000'],
  ['Rp 1.500.000,50', '1500000'],
  ['-25', '25'],
  ['05', '5'],
  ['0', ''],
  ['', ''],
] as const)
  test(`"${text}" is typed as "${amount}"`, () => expect(convertString(text)).toBe(amount));
