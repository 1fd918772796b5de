/*
 * The visits to the help centre, from the list of tickets to its forms and conversations.
 */
import type { Visit } from '../visit.ts';

/**
 * `TicketChat` gets this whole, beside a title taken from it. Its department is written out there
 * again, so change both together. `createdAt` is in UTC: 15:30 is 22:30 in Jakarta, still the same
 * day.
 */
const ticket = {
  id: 'ticket-11',
  type: 'ISSUE',
  status: 'OPEN',
  title: 'Cuti saya mulai sehari terlambat',
  description: 'Di aplikasi cuti mulai tanggal 10, seharusnya tanggal 9 sesuai roster.',
  createdAt: '2026-02-28T15:30:00Z',
  departmentDestinationName: 'HCGA',
  attachment: '',
  totalUnread: 3,
};

/**
 * The answer "Ya" about evidence comes before the upload, while the feedback form says "Tidak" and
 * uploads nothing.
 */
export const helpCenterPages: Visit[] = [
  { route: 'MyTickets' },
  {
    route: 'TicketChat',
    params: { title: ticket.title, status: 'Aktif', department: 'HCGA', userName: 'Budi Santoso', ticket },
    steps: 'Tulis pesan...: Kapan e-tiketnya dikirim? > Kirim',
  },
  // What has been sent stands in the conversation then, with "Coba lagi" beside it.
  { route: 'ChatbotSupport', steps: 'Tulis pesan...: Berapa sisa cuti? > Kirim', needs: 0 },
  {
    route: 'HelpCenterFeedback',
    steps: 'Judul: Air minum > Deskripsi: Di bus > Apakah anda ingin melampirkan screenshot/gambar?: Tidak > Kirim',
  },
  {
    route: 'HelpCenterReportProblem',
    steps:
      'Judul: Cuti > Departemen: HCGA > Deskripsi: Terlambat > Apakah anda memiliki bukti: Ya > ' +
      'Screenshot/gambar bukti kendala yang muncul, Unggah gambar di sini: src/assets/image/logo.png > Kirim',
  },
];
