/*
 * Fills the shared TicketForm with the wording for suggestions. The type "SUGGESTION" is passed
 * along with the texts; everything the form does happens in TicketForm.
 */
import { TicketForm } from './helpCenter/TicketForm';

/** What an employee would like to be better. */
const HelpCenterFeedback = () => (
  <TicketForm
    type="SUGGESTION"
    title="Beri Masukan"
    subtitle="Kami menghargai setiap masukan anda"
    descriptionPlaceholder="Deskripsikan masukan anda"
    pictureQuestion="Apakah anda ingin melampirkan screenshot/gambar?"
    pictureLabel="Screenshot/gambar"
    success="Masukan berhasil dikirim."
    failure="Terjadi kesalahan saat mengirim masukan."
  />
);

export default HelpCenterFeedback;
