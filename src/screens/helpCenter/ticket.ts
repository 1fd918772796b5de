import type { PickedFile } from '@/platform/types';
import { type HelpdeskDepartment, toImageFile } from '@/services/helpCenter/tickets';

/** Feedback goes to no department, a problem to the one that is to solve it. */
export type TicketType = 'SUGGESTION' | 'ISSUE';

export type Entries = {
  title: string;
  description: string;
  department?: HelpdeskDepartment;
  /** Whether there is a picture to send. */
  hasPicture?: boolean;
  picture?: PickedFile;
};

const lacksDepartment = (type: TicketType, { department }: Entries) => type === 'ISSUE' && !department;
const lacksPicture = ({ hasPicture, picture }: Entries) => hasPicture === true && !picture;

export const isComplete = (type: TicketType, entries: Entries) =>
  entries.title.trim() !== '' &&
  entries.description.trim() !== '' &&
  entries.hasPicture !== undefined &&
  !lacksPicture(entries) &&
  !lacksDepartment(type, entries);

/** Why a ticket can't go out, as the title and the text of an alert. */
export function findObstacle(type: TicketType, entries: Entries, nrp: string) {
  if (lacksDepartment(type, entries)) return ['Departemen wajib diisi', 'Silakan pilih departemen tujuan.'] as const;
  if (!nrp) return ['Data pengguna tidak ditemukan', 'NRP pengguna belum tersedia.'] as const;
  if (lacksPicture(entries))
    return ['Lampiran belum dipilih', 'Silakan pilih screenshot/gambar terlebih dahulu.'] as const;
}

export const toTicket = (type: TicketType, { title, description, department, hasPicture, picture }: Entries) => ({
  type,
  title: title.trim(),
  description: description.trim(),
  departmentDestinationId: department?.id,
  departmentDestinationName: department?.name,
  attachment: hasPicture && picture ? toImageFile(picture) : undefined,
});
