import { path } from '@/utils/path';
import { idOf, listOf, messageOf, type Reply, recordOf, textOf, textsOf } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';
import { http } from '../http';
import { asMultipart, toMultipart } from '../multipart';

/** A receipt that waits in the open claim. */
export type MedicalClaimItem = {
  id: string | number;
  nama_pasien: string;
  /** Digits, with a comma before decimals. */
  jumlah: string;
};

/** What the employee collects until it is sent whole. */
export type OpenMedicalClaim = { id_claim: unknown; item: MedicalClaimItem[] };

const toItem = ({ id, nama_pasien, jumlah }: Reply): MedicalClaimItem => ({
  id: idOf(id),
  nama_pasien: textOf(nama_pasien),
  jumlah: amountOf(jumlah),
});

export async function fetchOpenClaim(nrp: string): Promise<OpenMedicalClaim> {
  const { id_claim, item } = recordOf((await http.get(path`/claimForm/${nrp}`)).data);
  return { id_claim, item: listOf(item ?? []).map(toItem) };
}

/** A number's decimals come behind a comma as well: a point would be taken for one between thousands. */
export const amountOf = (value: unknown) =>
  typeof value === 'number' ? String(value).replace('.', ',') : textOf(value);

/** A claim that has been sent. Its status is in the site's own words. */
export type MedicalClaimHistoryItem = ReturnType<typeof toHistoryItem>;

const toHistoryItem = (claim: Reply) => ({
  ...textsOf(claim, ['id', 'nama', 'status', 'created_date']),
  total: amountOf(claim.total),
});

export async function fetchClaimHistory(nrp: string) {
  const { data } = await http.get(path`/claimHistorical/${nrp}`);
  return listOf(data).map(toHistoryItem);
}

/** What the site offers for a receipt, and how much of the employee's ceiling is left. */
export type MedicalClaimForm = {
  id_claim: unknown;
  jenis: ServerOption[];
  plafonSkrg: string;
  /** Both go back as they came. */
  gender: unknown;
  maritalStatus: unknown;
};

export async function fetchClaimForm(nrp: string): Promise<MedicalClaimForm> {
  const { id_claim, jenis, plafon, user } = recordOf((await http.get(path`/claimFormNew/${nrp}`)).data);
  const { gender, maritalStatus } = recordOf(user ?? {});
  return {
    id_claim,
    jenis: toServerOptions(jenis, 'id', 'jenis'),
    plafonSkrg: textOf(recordOf(plafon ?? {}).plafon_current),
    gender,
    maritalStatus,
  };
}

/** What can be claimed within one kind. The record of each holds its fixed amount as `nominal`. */
export async function fetchSubClaims(nrp: string, kode_claim: unknown) {
  const { data } = await http.post('/claimSubClaimNew', { nrp, kode_claim });
  return toServerOptions(recordOf(data).data, 'idjenis', 'jenis');
}

/** The members of the family for whom a kind can be claimed. */
export async function fetchRelations(
  nrp: string,
  jenis_claim: unknown,
  { gender: jenis_kelamin, maritalStatus }: MedicalClaimForm,
) {
  const { data } = await http.post('/claimHub', { nrp, jenis_claim, jenis_kelamin, maritalStatus });
  return toServerOptions(recordOf(data).data, 'id', 'hubungan');
}

/** The name of that member; "" when the site doesn't know it. */
export async function fetchPatient(nrp: string, kode_hub: unknown) {
  const { data } = await http.post('/claimPasien', { nrp, kode_hub });
  return textOf(recordOf(data).pasien);
}

/** The parts of a receipt, in their order. */
export type ClaimItemParts = [part: string, value: unknown][];

/** Gives what the site says to it, as `finishClaim` does. */
export async function addClaimItem(parts: ClaimItemParts) {
  const { data } = await http.post('/claimItem', await toMultipart(parts), asMultipart);
  return messageOf(data);
}

export const removeClaimItem = (id: MedicalClaimItem['id']) => http.post('/claimItemRemove', { id });

/** Sends the open claim with all of its receipts. */
export async function finishClaim(id: unknown) {
  const { data } = await http.post('/claimFinish', { id });
  return messageOf(data);
}
