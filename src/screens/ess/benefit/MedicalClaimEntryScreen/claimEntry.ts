import type { PickedFile } from '@/platform/types';
import type { ClaimItemParts, MedicalClaimForm } from '@/services/ess/claims';
import { textOf } from '@/utils/reply';
import type { ServerOption } from '@/utils/serverOption';

/** What hangs on an earlier choice lies inside it: another kind takes it along. */
export type ClaimEntries = {
  kind?: { option: ServerOption; subClaim?: ServerOption; relation?: ServerOption };
  /** As typed. Until then the site's own name stands. */
  namaPasien?: string;
  /** As typed, in digits. Until then the fixed amount of the sub-claim stands. */
  nilaiClaim?: string;
  /** The day of the receipt: 2026-03-02 */
  tglBerobat: string;
  image?: PickedFile;
};

/** A sub-claim has to be chosen for these. "BER" has some as well, of which the first always counts. */
const needsSubClaim = ({ code }: ServerOption) => ['LEN', 'PER', 'SCH'].includes(textOf(code));
export const hasSubClaims = (kind: ServerOption) => needsSubClaim(kind) || kind.code === 'BER';

/** There is nothing left to choose for "BER" once its list is there. */
export const showsSubClaims = (kind: ServerOption, subClaims?: ServerOption[]) =>
  needsSubClaim(kind) || (hasSubClaims(kind) && !subClaims);

/** An amount stays for another kind only where neither of the two fixes it. */
export const chooseKind = ({ kind, nilaiClaim, ...entries }: ClaimEntries, option: ServerOption): ClaimEntries => ({
  ...entries,
  kind: { option },
  namaPasien: undefined,
  nilaiClaim: [option, kind?.option].some((kind) => kind && hasSubClaims(kind)) ? undefined : nilaiClaim,
});

export const chooseSubClaim = ({ kind, ...entries }: ClaimEntries, subClaim: ServerOption): ClaimEntries => ({
  ...entries,
  kind: kind && { ...kind, subClaim },
  nilaiClaim: undefined,
});

export const chooseRelation = ({ kind, ...entries }: ClaimEntries, relation: ServerOption): ClaimEntries => ({
  ...entries,
  kind: kind && { ...kind, relation },
  namaPasien: undefined,
});

/** Whole rupiah: "Rp 1.500.000,50" gives 1500000. Nothing and zero are the same, "". */
export const convertString = (text: string) => text.replace(/,.*/s, '').replace(/\D/g, '').replace(/^0+/, '');

/** The fixed amount of the sub-claim, which is also the most that can be claimed; "" without one. */
export function maxClaimOf({ kind }: ClaimEntries, subClaims?: ServerOption[]) {
  const nominal = textOf((kind?.subClaim ?? subClaims?.[0])?.record.nominal).trim();
  return nominal && Number(nominal) >= 0 ? String(Math.floor(Number(nominal))) : '';
}

/** What is claimed, in digits. */
export const nilaiClaimOf = (entries: ClaimEntries, subClaims?: ServerOption[]) =>
  entries.nilaiClaim ?? maxClaimOf(entries, subClaims);

/** What the site has brought for the choices so far. */
export type Known = {
  form: MedicalClaimForm;
  /** Nothing while they are on their way; none limits nothing. */
  subClaims?: ServerOption[];
  /** Nothing while the name is on its way; "" when there is none. */
  patient?: string;
  isPublicNetwork: boolean;
};

/** The parts that go up, in their order; nothing while anything is missing, or a limit is still to come. */
export function toSubmission(entries: ClaimEntries, known: Known): ClaimItemParts | undefined {
  const { kind, tglBerobat, image } = entries;
  const nama = entries.namaPasien ?? known.patient;
  const amount = nilaiClaimOf(entries, known.subClaims);
  if (!kind?.relation || nama === undefined || !amount || !tglBerobat || !image) return;
  if (hasSubClaims(kind.option) && !known.subClaims) return;
  if (needsSubClaim(kind.option) && !kind.subClaim) return;
  return [
    ['id_claim', known.form.id_claim],
    ['nama', nama],
    ['kode_hub', kind.relation.code],
    ['kode_claim', kind.option.code],
    ['amount', amount],
    ['tgl_kwitansi', tglBerobat],
    ['is_public', known.isPublicNetwork],
    ['receipt', image],
    ['sub_claim', kind.subClaim ? kind.subClaim.code : 'na'],
  ];
}

/** The ceiling binds the first two kinds of the site's list alone. */
const isBound = ({ id }: ServerOption) => id < 2;

/** What doesn't read as a number limits nothing. */
const exceeds = (amount: string, most: string) => most.trim() !== '' && Number(amount) > Number(most);

export function exceedsLimits(entries: ClaimEntries, { form, subClaims }: Pick<Known, 'form' | 'subClaims'>) {
  const amount = nilaiClaimOf(entries, subClaims);
  const kind = entries.kind?.option;
  if (exceeds(amount, maxClaimOf(entries, subClaims))) return true;
  return kind !== undefined && isBound(kind) && exceeds(amount, form.plafonSkrg);
}
