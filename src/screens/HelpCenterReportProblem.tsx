/*
 * Fills the shared TicketForm with the wording for problems, under the type "ISSUE". A change to
 * how tickets are entered or sent belongs in TicketForm, not here.
 */
import { TicketForm } from './helpCenter/TicketForm';

/** Asks a department for help. */
const HelpCenterReportProblem = () => (
  <TicketForm
    type="ISSUE"
    title="Laporkan Masalah"
    subtitle="Apa yang bisa kami bantu?"
    descriptionPlaceholder="Deskripsikan masalah anda"
    pictureQuestion="Apakah anda memiliki bukti screenshot/gambar kendala yang muncul?"
    pictureLabel="Screenshot/gambar bukti kendala yang muncul"
    success="Laporan berhasil dikirim."
    failure="Terjadi kesalahan saat mengirim laporan."
  />
);

export default HelpCenterReportProblem;
