/*
 * Keeps the help desk's tickets, chats and pictures in memory and plays the departments' side of
 * the talk. Writing to a ticket only sets the time when an answer is due. No timer runs: the
 * answer is added when the owner's tickets are next read through ticketsOf, so readers have to go
 * through it to see it. The book starts with one employee's past tickets, opened by the same
 * function as new ones.
 */
import { pictureOf } from '../sendPicture.ts';

/** With whoever answers there. */
export const helpdeskDepartments = [
  { id: 'dept-hcga', name: 'HCGA', costCenterCode: 'VUK-HC01', agent: 'Siti Rahmawati' },
  { id: 'dept-payroll', name: 'Payroll', costCenterCode: 'VUK-HC02', agent: 'Lina Kartika' },
  { id: 'dept-it', name: 'IT', costCenterCode: 'VUK-IT01', agent: 'Fajar Nugroho' },
  { id: 'dept-plant', name: 'Plant', costCenterCode: 'VUK-PL01', agent: 'Hendra Gunawan' },
  { id: 'dept-she', name: 'SHE', costCenterCode: 'VUK-SH01', agent: 'Wahyu Prasetyo' },
  { id: 'dept-logistik', name: 'FA & Logistik', costCenterCode: 'VUK-LG01', agent: 'Ratna Dewi' },
  { id: 'dept-klinik', name: 'Klinik Site', costCenterCode: 'VUK-HC03', agent: 'dr. Maya Anggraini' },
];

/** A text, or the name of a picture. */
type Message = { text: string } | { file: string };

/**
 * These objects are handed out as they are, not copied: what a caller changes on a ticket is
 * changed in the book.
 */
export type Ticket = {
  id: string;
  nrp: string;
  /**
   * An issue goes to a department. A suggestion may have none, and then nobody answers it by
   * itself.
   */
  type: 'SUGGESTION' | 'ISSUE';
  status: 'OPEN' | 'CLOSED';
  title: string;
  description: string;
  createdAt: string;
  department?: (typeof helpdeskDepartments)[number];
  /** The name of a picture. */
  attachment?: string;
  /** The employee is named by number, everybody else by name. */
  chats: { sender: string; sendAt: string; text?: string; file?: string }[];
  /**
   * Goes up by one with each answer that falls due; it is set back from outside, when the chat is
   * read.
   */
  totalUnread: number;
  /** When the department answers, by `performance.now()`: the practice's own clock may stand still. */
  answersAt?: number;
};

/**
 * In milliseconds, as performance.now() counts.
 */
const ANSWERS_AFTER = 3000;

/** What every department answers, from the top again after the last. */
const ANSWERS = [
  'Halo, laporannya sudah kami terima dan sedang kami periksa. Kami kabari di sini ya.',
  'Terima kasih, itu membantu. Sedang kami cocokkan dengan data kami.',
  'rest.png',
  'Sudah kami bereskan. Silakan dicek, lalu tutup tiketnya kalau sudah sesuai.',
];

/**
 * The ending alone tells a picture from a text, both in ANSWERS and in the past chats: 'rest.png'
 * becomes a file.
 */
const toMessage = (words: string): Message => (words.endsWith('.png') ? { file: words } : { text: words });

/**
 * Budi's number is both the owner of the past tickets and the sender of his own lines in them.
 */
const [BUDI, ADMINISTRATOR] = ['12345', 'Administrator'];

/**
 * A ticket in short form: times are hours before now, the department is given by name, and what is
 * left out gets openTicket's defaults.
 */
type Past = Partial<Omit<Ticket, 'department' | 'chats'>> & {
  hoursAgo: number;
  department?: string;
  chats?: [hoursAgo: number, sender: string, words: string][];
};

/** What Budi has written before the practice begins, and what came of it. */
const PAST: Past[] = [
  {
    hoursAgo: 1400,
    title: 'Slip gaji bulan lalu tidak bisa dibuka',
    description: 'Muncul halaman kosong saat slip gaji dibuka.',
    department: 'Payroll',
    status: 'CLOSED',
    chats: [
      [1399, 'Lina Kartika', 'Halo Pak Budi, slipnya sudah kami terbitkan ulang. Silakan dicoba.'],
      [1398, BUDI, 'Sudah bisa, terima kasih.'],
    ],
  },
  {
    hoursAgo: 1130,
    type: 'SUGGESTION',
    title: 'Air minum di bus shift malam',
    description: 'Mohon disediakan air minum di bus, perjalanan ke pit 40 menit.',
    status: 'CLOSED',
    chats: [[1100, ADMINISTRATOR, 'Terima kasih usulnya. Mulai minggu depan setiap bus membawa satu galon.']],
  },
  {
    hoursAgo: 900,
    title: 'Sarung tangan habis di pit stop',
    description: 'Ukuran L kosong sejak kemarin.',
    department: 'FA & Logistik',
    status: 'CLOSED',
    chats: [
      [898, 'Ratna Dewi', 'Sudah kami kirim 24 pasang ke Pit Stop 2.'],
      [898, 'Ratna Dewi', 'gloves.png'],
    ],
  },
  {
    hoursAgo: 640,
    title: 'Lampu jalan hauling KM 14 mati',
    description: 'Tiga tiang berturut-turut padam, gelap sekali saat hujan.',
    department: 'SHE',
    attachment: 'lamp.png',
    status: 'CLOSED',
    chats: [[630, 'Wahyu Prasetyo', 'Ketiganya sudah menyala lagi. Terima kasih laporannya.']],
  },
  {
    hoursAgo: 410,
    type: 'SUGGESTION',
    title: 'Pengingat istirahat di layar unit',
    description: 'Tampilkan pengingat istirahat setiap empat jam, terutama di shift malam.',
    chats: [[390, ADMINISTRATOR, 'rest.png']],
  },
  {
    hoursAgo: 320,
    title: 'Radio unit EX2038 putus-putus',
    description: 'Suara dispatcher hilang setiap masuk Pit Selatan.',
    department: 'IT',
    attachment: 'radio.png',
    chats: [
      [318, 'Fajar Nugroho', 'Antenanya kami ganti saat service berikutnya.'],
      [317, BUDI, 'Baik, saya tunggu.'],
    ],
  },
  {
    hoursAgo: 230,
    title: 'Klaim berobat anak belum dibayar',
    description: 'Kwitansi sudah dikirim dua minggu lalu.',
    department: 'HCGA',
  },
  {
    hoursAgo: 150,
    description: 'AC kabin EX2041 tidak dingin, operator cepat mengantuk siang hari.',
    department: 'Plant',
  },
  {
    hoursAgo: 98,
    type: 'SUGGESTION',
    title: 'Pengingat masa berlaku SIMPER',
    description: 'Beri tahu lewat aplikasi sebulan sebelum SIMPER habis.',
    attachment: 'rest.png',
  },
  {
    hoursAgo: 52,
    type: 'SUGGESTION',
    title: 'Lapangan futsal dibuka sampai malam',
    description: 'Crew shift siang baru bisa main setelah pukul 20.00.',
    totalUnread: 1,
    chats: [[6, ADMINISTRATOR, 'Setuju! Mulai Senin lampunya menyala sampai pukul 22.00.']],
  },
  {
    hoursAgo: 31,
    title: 'Cuti saya mulai sehari terlambat',
    description: 'Di aplikasi cuti mulai hari Selasa, seharusnya Senin sesuai roster.',
    department: 'HCGA',
    totalUnread: 3,
    chats: [
      [30, BUDI, 'Tiket pesawat saya juga ikut mundur.'],
      [29, 'Siti Rahmawati', 'Halo Pak Budi, kami cek dulu dengan roster crew B.'],
      [2, 'Siti Rahmawati', 'Benar, seharusnya hari Senin. Cutinya sudah kami perbaiki.'],
      [1, 'Dimas Saputra', 'Tiket pesawatnya kami majukan juga, e-tiket baru segera menyusul.'],
    ],
  },
  {
    hoursAgo: 4,
    title: 'Lembur hari Minggu belum tercatat',
    description: 'Saya lembur 4 jam menggantikan Pak Agus.',
    department: 'Payroll',
    chats: [[3, 'Lina Kartika', 'Boleh kirim foto SPL yang sudah ditandatangani?']],
  },
];

/**
 * The folder of each picture that the past tickets and ANSWERS name. One that is missing here
 * would have no file behind its name.
 */
const PICTURES = { 'rest.png': 'jumbotron', 'gloves.png': 'goods', 'lamp.png': 'goods', 'radio.png': 'goods' };

/** What employees have written to the help desk, the newest last, and the pictures in it. */
export function ticketBook(now: () => Date) {
  // Tickets are added at the end and never removed; ids and order rest on that.
  const tickets: Ticket[] = [];
  const helpdeskFiles = new Map<string, Blob>(
    Object.entries(PICTURES).map(([name, folder]) => [name, pictureOf(`${folder}/${name}`)]),
  );

  /** Under a name of its own: those of the phones repeat. */
  function keepHelpdeskFile(file: File) {
    // The number in front keeps equal names apart. Four pictures are there from the start, so the
    // first photo.jpg becomes 5-photo.jpg.
    const name = `${helpdeskFiles.size + 1}-${file.name}`;
    helpdeskFiles.set(name, file);
    return name;
  }

  function openTicket(written: Pick<Ticket, 'nrp'> & Partial<Ticket>) {
    // What is written comes last and replaces the defaults: a past ticket without a type is an
    // open ISSUE, while one marked CLOSED stays so. A key given as undefined would replace its
    // default, too.
    const ticket: Ticket = {
      id: `ticket-${tickets.length + 1}`,
      type: 'ISSUE',
      status: 'OPEN',
      title: '',
      description: '',
      createdAt: now().toISOString(),
      chats: [],
      totalUnread: 0,
      ...written,
    };
    tickets.push(ticket);
    return ticket;
  }

  /** The department answers a few seconds after the last that it hears. */
  function awaitAnswer(ticket: Ticket) {
    // Each message starts the wait anew: after two messages 2 seconds apart, one answer falls due
    // 5 seconds after the first.
    ticket.answersAt = performance.now() + ANSWERS_AFTER;
  }

  function writeChat(ticket: Ticket, message: Message) {
    // The sender is the ticket's owner; the department's lines are added in answerIfDue.
    ticket.chats.push({ sender: ticket.nrp, sendAt: now().toISOString(), ...message });
    awaitAnswer(ticket);
  }

  function answerIfDue(ticket: Ticket) {
    // Without a set time the answer is infinitely far off, so past tickets stay quiet until
    // something is written to them.
    const { department, chats, answersAt = Number.POSITIVE_INFINITY } = ticket;
    if (!department || performance.now() < answersAt) return;
    // Counts the agent's own lines, past ones included, to find the next answer. With two from
    // Siti Rahmawati the third is due, the picture; after four, 4 % 4 starts again at the first.
    // Lines from other colleagues don't count.
    const given = chats.filter(({ sender }) => sender === department.agent).length;
    const answer = toMessage(ANSWERS[given % ANSWERS.length] ?? '');
    // Bears the time of reading, which may be long after the answer fell due.
    chats.push({ sender: department.agent, sendAt: now().toISOString(), ...answer });
    ticket.totalUnread++;
    // Cleared so that reading again doesn't answer again; the next message sets it anew.
    ticket.answersAt = undefined;
  }

  /** With all that has been answered by now. */
  function ticketsOf(nrp: string) {
    const own = tickets.filter((ticket) => ticket.nrp === nrp);
    // Has to come before the return, so that the chats and unread counts handed out include the
    // new answers.
    own.forEach(answerIfDue);
    return own;
  }

  // Times are worked out from the clock at the start, so the past keeps its distance from the day
  // of practice.
  const timeOf = (hoursAgo: number) => new Date(now().getTime() - hoursAgo * 3_600_000).toISOString();
  // PAST runs from oldest to newest, which gives ids 1 to 12 in that order; the first new ticket
  // is ticket-13. The chats go in directly, not through writeChat, so no answer falls due for
  // them.
  for (const { hoursAgo, department, chats = [], ...ticket } of PAST)
    openTicket({
      ...ticket,
      nrp: BUDI,
      createdAt: timeOf(hoursAgo),
      department: helpdeskDepartments.find(({ name }) => name === department),
      chats: chats.map(([hoursAgo, sender, words]) => ({ sender, sendAt: timeOf(hoursAgo), ...toMessage(words) })),
    });
  return { ticketsOf, openTicket, awaitAnswer, writeChat, helpdeskFiles, keepHelpdeskFile };
}
