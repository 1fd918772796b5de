import { path } from '@/utils/path';
import { listOf, type Reply, recordOf, textOf } from '@/utils/reply';
import { http } from '../http';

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
  id: typeof id === 'number' ? id : textOf(id),
  nama_pasien: textOf(nama_pasien),
  jumlah: textOf(jumlah),
});

export async function fetchOpenClaim(nrp: string): Promise<OpenMedicalClaim> {
  const { id_claim, item } = recordOf((await http.get(path`/claimForm/${nrp}`)).data);
  return { id_claim, item: listOf(item ?? []).map(toItem) };
}
