/*
 * Builds the list of documents to sign by giving each person a copy of the same fifteen kinds.
 * Recent deadlines are counted from today through the date function, and older ones are fixed
 * days. Each copy is an object of its own, so a change of status for one person leaves the others'
 * documents alone.
 */
import type { Person } from '../people.ts';

type Status = 'YOUR_TURN' | 'PENDING' | 'SIGNED' | 'REJECTED';

export type PracticeDocument = {
  id: number;
  nrp: string;
  title: string;
  category: string;
  status: Status;
  /**
   * Null when there is no time limit; such a document still counts as scanned.
   */
  deadline: string | null;
  /** The oldest are on paper alone. */
  isScanned: boolean;
};

/** What everybody at the site has signed over the years, or is to sign, the newest first. */
export function documentBook(date: (daysAway: number) => string, people: Person[]) {
  // The order of the rows is the order of the list, and a row's place also enters the id, so a row
  // inserted in the middle renumbers those after it.
  const kinds: [title: string, category: string, status: Status, deadline: string | null][] = [
    ['Perpanjangan Perjanjian Kerja Waktu Tertentu', 'Perjanjian', 'YOUR_TURN', date(5)],
    ['Berita Acara Serah Terima Alat Pelindung Diri', 'Berita Acara', 'YOUR_TURN', date(12)],
    ['Penyesuaian Tunjangan Lokasi', 'Addendum', 'PENDING', date(20)],
    ['Persetujuan Perubahan Roster Kerja 8:2', 'Persetujuan', 'PENDING', null],
    ['Pakta Integritas', 'Pernyataan', 'SIGNED', date(-25)],
    ['Persetujuan Potongan Koperasi Karyawan', 'Persetujuan', 'REJECTED', date(-40)],
    ['Pernyataan Kepatuhan Golden Rules K3', 'Pernyataan', 'SIGNED', '2025-11-28'],
    ['Pembaruan Data Keluarga untuk BPJS Kesehatan', 'Formulir', 'SIGNED', '2025-07-14'],
    ['Perjanjian Ikatan Dinas Pelatihan Operator', 'Perjanjian', 'REJECTED', '2025-02-03'],
    ['Perpanjangan Perjanjian Kerja Waktu Tertentu', 'Perjanjian', 'SIGNED', '2024-12-20'],
    ['Pernyataan Penggunaan Mess Karyawan', 'Pernyataan', 'SIGNED', '2024-08-09'],
    ['Berita Acara Serah Terima Radio Komunikasi', 'Berita Acara', 'SIGNED', '2024-03-05'],
    ['Persetujuan Rekening Penggajian', 'Persetujuan', 'SIGNED', '2023-10-17'],
    ['Peraturan Perusahaan 2023 - 2025', 'Peraturan', 'SIGNED', '2023-03-01'],
    ['Perjanjian Kerja Waktu Tertentu', 'Perjanjian', 'SIGNED', '2022-12-12'],
  ];
  // Ids run on from person to person without overlap, because each person takes up a block as long
  // as kinds. The third kind of the second person gets 4100 + 1 * 15 + 2 = 4117.
  return {
    documents: people.flatMap(({ nrp }, person) =>
      kinds.map(
        ([title, category, status, deadline], kind): PracticeDocument => ({
          id: 4100 + person * kinds.length + kind,
          nrp,
          title,
          category,
          status,
          deadline,
          isScanned: !deadline?.startsWith('2022'),
        }),
      ),
    ),
  };
}
