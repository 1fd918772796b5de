import type { PickedFile } from '@/platform/types';
import { path } from '@/utils/path';
import { listOf, messageOf, type Reply, textOf, textsOf } from '@/utils/reply';
import { http } from '../http';
import { asMultipart, toMultipart } from '../multipart';

/** A reported hazard that waits for its follow-up. */
export type HazardFollowUpItem = ReturnType<typeof toItem>;

const toItem = (row: Reply) => ({
  ...textsOf(row, ['id', 'dept', 'lokasi', 'status', 'deskripsi']),
  hazard_type: textOf(row.hazard),
  tgl: textOf(row.created_date),
  tta: textOf(row.kategori),
  /** Who is in charge. */
  pic: textOf(row.nama),
  foto: textOf(row.evidance),
});

export async function fetchHazardFollowUps(nrp: string) {
  const { data } = await http.get(path`/sapNeedAproveHazard/${nrp}`);
  return listOf(data).map(toItem);
}

/** The parts of a follow-up, in the order in which they go up. */
export type HazardFollowUp = {
  id: string;
  p_perbaikan: string;
  p_status: number;
  p_ft_perbaikan: PickedFile;
  hazard: string;
};

/** Gives what the site says to it. */
export async function sendLeaveApproval(followUp: HazardFollowUp) {
  const { data } = await http.post('/aprovalHazard', await toMultipart(followUp), asMultipart);
  return messageOf(data);
}
