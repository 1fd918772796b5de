import type { PickedFile } from '@/platform/types';
import type { ServerOption } from '@/utils/serverOption';

export type HazardEntries = {
  dept?: ServerOption;
  lokasi?: ServerOption;
  detailLokasi: string;
  kta?: ServerOption;
  detailKta: string;
  /** Somebody of the department. */
  pic?: ServerOption;
  /** "H", "M" or "L" */
  kodeBahaya: string;
  tindakanPerbaikan: string;
  status: string;
  image?: PickedFile;
};

export const nothing: HazardEntries = {
  detailLokasi: '',
  detailKta: '',
  kodeBahaya: '',
  tindakanPerbaikan: '',
  status: '',
};

/** Whether the button shows. A press then tells whether anything else is missing. */
export const isDescribed = ({ status, tindakanPerbaikan, detailKta, kodeBahaya, detailLokasi }: HazardEntries) =>
  Boolean(status && tindakanPerbaikan && detailKta && kodeBahaya && detailLokasi);

type Sender = { nrp: string; isPublicNetwork: boolean };

/** The parts that go up, in their order; nothing while anything is missing. */
export function toSubmission(entries: HazardEntries, { nrp, isPublicNetwork }: Sender) {
  const { dept, lokasi, detailLokasi, kta, detailKta, pic, kodeBahaya, tindakanPerbaikan, status, image } = entries;
  if (!kta || !lokasi || !dept || !pic || !kodeBahaya || !status || !image) return;
  return {
    nrp,
    kta: kta.code,
    lokasi: lokasi.code,
    kode: kodeBahaya,
    pic_dept: dept.name,
    pic_nrp: pic.code,
    perbaikan: tindakanPerbaikan,
    is_public: isPublicNetwork,
    evidence: image,
    detail: detailLokasi,
    desk: detailKta,
    status,
  };
}
