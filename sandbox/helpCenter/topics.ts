/*
 * Holds what the chat assistant can answer, as four subjects of a few topics. Its order carries
 * meaning: a question goes to the first topic whose words fit, so narrow patterns have to stand
 * before broad ones, both within a subject and across them. The first topic of each subject also
 * stands for it among the suggestions.
 */
import { settings } from '../../src/config/settings.ts';

/**
 * The title is shown as a suggestion and is accepted as a question, so it should be unique. The
 * pattern must not get the g flag: test() would then remember its position and miss matches in the
 * next question.
 */
export type Topic = {
  /** At most three words. */
  title: string;
  /** Find it in a question in lower case. The first topic that is found answers. */
  words: RegExp;
  /** In markdown. */
  answer: string;
  /** The answer comes without what it should say about itself, as happens to assistants. */
  hasNoTrailer?: true;
};

/**
 * /cuti/ alone matches nearly all questions here and so comes last. "Cuti terlambat berapa hari"
 * fits the first two patterns and goes to "Sisa cuti". Being the first subject, it also takes
 * mixed questions: "gaji saat cuti" is answered with how to apply for leave.
 */
const leave: Topic[] = [
  {
    title: 'Sisa cuti',
    words: /(sisa|saldo|jatah|berapa).*cuti|cuti.*(sisa|tinggal|berapa)/,
    answer: `Sisa cutimu tertulis paling atas di formulir **Pengajuan Cuti**: ketuk **AJUKAN CUTI** untuk melihatnya.

Cuti tahunan **12 hari setahun**, dan berkurang begitu pengajuanmu disetujui. Cuti lapangan tidak menguranginya.`,
  },
  {
    title: 'Tanggal cuti salah',
    words: /(salah|telat|terlambat|mundur|maju).*cuti|cuti.*(salah|telat|terlambat|mundur|maju)/,
    answer: `Tenang, itu masih bisa dibetulkan sebelum kamu berangkat:

1. Ambil tangkapan layar cutimu.
2. Buka **Pusat Bantuan → Laporkan masalah** dan pilih **HCGA**.
3. Tulis tanggal yang benar menurut roster.

Balasannya muncul di **Laporan saya**.`,
  },
  {
    title: 'Tiket pesawat',
    words: /pesawat|tiket|terbang/,
    answer: `E-tiket terbit setelah cutimu disetujui. Buka **Pengajuan Cuti**, ketuk cutinya, lalu unduh tiket pergi dan pulang.`,
  },
  {
    title: 'Cara mengajukan cuti',
    words: /cuti/,
    answer: `# Mengajukan cuti

Ajukan **paling lambat 14 hari** sebelum berangkat, supaya kamu masih dapat kursi pesawat.

## Sebelum mulai

- Pengajuan sebelumnya sudah selesai diproses
- Tanggalnya cocok dengan roster crew
- Alamat dan nomor HP-mu masih benar

## Langkahnya

1. Buka **Pengajuan Cuti**, lalu ketuk **AJUKAN CUTI**.
2. Pilih tanggal berangkat dan kembali.
3. Isi jumlah hari untuk tiap jenis cuti.
4. Periksa sekali lagi, lalu kirim.

## Jenis cuti

| Jenis | Paling lama | Untuk siapa |
| --- | --- | --- |
| Lapangan | 14 hari | Semua, tiap 10 minggu |
| Tahunan | 12 hari | Masa dinas 1 tahun |
| Besar | 22 hari | Masa dinas 15 tahun |

> Selama satu pengajuan masih menunggu, yang baru belum bisa dikirim.

Tulis catatannya singkat saja, misalnya:

\`\`\`
Cuti lapangan crew B, pulang ke Malang
\`\`\`

Aturan lengkapnya ada di [buku panduan karyawan](${settings.centralHost}/panduan/cuti).`,
  },
];

/**
 * "Slip gaji" and "upah lembur" hold words of the last pattern as well, and reach their own topics
 * only because those stand above it. By the overtime answer, a basic wage of Rp 5.190.000 makes
 * 30.000 an hour, so two hours pay 45.000 + 60.000 = 105.000.
 */
const pay: Topic[] = [
  {
    title: 'Slip gaji',
    words: /slip/,
    answer: `Slip gaji dikirim ke emailmu **setiap tanggal 28**. Belum masuk? Periksa folder spam dulu, lalu tulis ke **Payroll** lewat **Laporkan masalah**.`,
  },
  {
    title: 'Hitungan lembur',
    words: /lembur|overtime/,
    answer: `Upah lembur per jam adalah **gaji pokok ÷ 173**, dikalikan:

- **1,5** untuk jam pertama
- **2** untuk jam berikutnya

Pastikan SPL ditandatangani atasanmu pada hari yang sama.`,
  },
  {
    title: 'Potongan gaji',
    words: /potong|pajak|pph|bpjs/,
    answer: `Ini yang dipotong setiap bulan:

| Potongan | Besarnya |
| --- | --- |
| BPJS Kesehatan | 1% |
| Jaminan Hari Tua | 2% |
| Jaminan Pensiun | 1% |
| PPh 21 | sesuai penghasilan |`,
  },
  {
    title: 'Tanggal gajian',
    words: /gaji|upah/,
    answer: `Gaji masuk **setiap tanggal 28**. Kalau jatuh di hari libur, dibayar pada hari kerja sebelumnya.`,
    hasNoTrailer: true,
  },
];

/**
 * The first pattern wants the word for swapping before the thing swapped: "tukar shift" fits,
 * while "shift saya ditukar" falls through to "Jadwal roster". The second takes check in, check-in
 * and checkin alike.
 */
const roster: Topic[] = [
  {
    title: 'Tukar shift',
    words: /(tukar|ganti|pindah).*(shift|jadwal|crew)/,
    answer: `Boleh, asal **jabatan dan unitnya sama**. Sepakati dengan temanmu, lalu minta persetujuan Group Leader paling lambat sehari sebelumnya.

> Di antara dua shift tetap harus ada waktu tidur yang cukup.`,
  },
  {
    title: 'Lupa absen',
    words: /absen|check.?(in|out)|kehadiran/,
    answer: `Tidak apa-apa. Buka **Catatan Kehadiran**, ketuk harinya, lalu ajukan revisi dengan jam dan alasannya. Setelah atasanmu setuju, jamnya ikut berubah.`,
  },
  {
    title: 'Jadwal roster',
    words: /roster|shift|jadwal|libur/,
    answer: `Roster operator **10 minggu kerja, 2 minggu cuti**. Shift siang mulai 06.00, shift malam mulai 19.00.

Rostermu untuk besok ada di baris teratas **Catatan Kehadiran**.`,
  },
];

/**
 * Reached only by questions that no earlier subject has taken: "potongan klaim" already goes to
 * pay. Within it, "klaim lensa" fits the last two patterns and gets the answer on glasses, since
 * the general one on claims stands at the end.
 */
const clinic: Topic[] = [
  {
    title: 'Plafon klaim',
    words: /plafon|limit|maksimal/,
    answer: `Plafon rawat jalan dan gigi **Rp 4.500.000 setahun**. Sisanya tertulis di formulir **Benefit Claim**, di atas nilai klaim.`,
  },
  {
    title: 'Klaim kacamata',
    words: /kacamata|lensa/,
    answer: `Lensa diganti sampai:

- monofokus **Rp 450.000**
- bifokus **Rp 700.000**
- progresif **Rp 1.100.000**

Foto resep dokternya bersama kwitansi.`,
  },
  {
    title: 'Cara klaim berobat',
    words: /klaim|claim|kwitansi|berobat|klinik|dokter/,
    answer: `1. Buka **Benefit Claim** dan tambahkan kwitansi.
2. Pilih jenis klaim dan pasiennya, lalu foto kwitansinya.
3. Kirim setelah semua kwitansi masuk.

Di klinik rekanan kamu tidak perlu klaim: cukup tunjukkan ID card.`,
  },
];

/** What the assistant knows. */
export const subjects = [leave, pay, roster, clinic];
