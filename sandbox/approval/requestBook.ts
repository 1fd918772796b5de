/** What a superior has said: 1 yes, 2 no, 3 later. Nothing yet is "later" as well. */
type Answered = { answer?: number; pesan?: string };
/**
 * A missing `answer` counts as 3, so new requests and postponed ones are both open, while 1 and 2
 * close them.
 */
const isOpen = ({ answer = 3 }: Answered) => answer === 3;

/** A pre-use check that a group leader looks at before the unit goes on. */
export type UnitCheck = Answered & {
  id: number;
  nrp: string;
  code_number: string;
  document_no: string;
  /** As it was chosen: whether the unit may run. */
  opt_status: string;
  hazard_code: string;
  gl: string;
  item_damage: { component: string; remark: string }[];
};

/**
 * In the examples below the days of the kinds add up to `durasi`, as in 12 + 2 = 14.
 */
export type LeaveRequest = Answered & {
  id: number;
  nrp: string;
  tanggal_berangkat: string;
  tanggal_kembali: string;
  durasi: number;
  catatan: string;
  created_date: string;
  /** The days of each kind, and whether the family travels along. */
  cuti_lapangan?: number;
  cuti_tahunan?: number;
  cuti_besar?: number;
  bawa_keluarga?: boolean;
};

export type PermitRequest = Answered & {
  id: number;
  nrp: string;
  tgl_berangkat: string;
  tgl_kembali: string;
  jml_hari: number;
  jenis_izin: string;
  note: string;
  created_date: string;
};

/** What employees have asked their superiors for. */
export function requestBook(date: (daysAway: number) => string) {
  // The three lists are returned as they are, so callers see later additions and can set `answer`
  // on the entries.
  const unitChecks: UnitCheck[] = [];
  const leaveRequests: LeaveRequest[] = [];
  const permitRequests: PermitRequest[] = [];

  // Ids follow from the length: 5301 for the first check, 5302 for the second. They stay unique
  // only while nothing is removed from the list; the same holds for the other two. `void` drops
  // the new length that `push` returns.
  const addUnitCheck = (check: Omit<UnitCheck, 'id'>) =>
    void unitChecks.push({ id: 5301 + unitChecks.length, ...check });
  const addLeaveRequest = (request: Omit<LeaveRequest, 'id'>) =>
    void leaveRequests.push({ id: 2601 + leaveRequests.length, ...request });
  const addPermitRequest = (request: Omit<PermitRequest, 'id'>) =>
    void permitRequests.push({ id: 3401 + permitRequests.length, ...request });

  // Shared fields of the examples. Each check is a shallow copy, so one that doesn't bring its own
  // `item_damage` holds this very array.
  const check = { gl: '20871', nrp: '18230', opt_status: 'SIAP OPERASI', hazard_code: 'L', item_damage: [] };
  // The number at the end of `document_no` equals the id that the check gets, so the order of
  // these two calls matters.
  addUnitCheck({ ...check, code_number: 'DT4021', document_no: 'P2H-DT-03/5301' });
  addUnitCheck({
    ...check,
    nrp: '12345',
    code_number: 'EX2041',
    document_no: 'P2H-EX-03/5302',
    opt_status: 'TIDAK SIAP OPERASI',
    hazard_code: 'H',
    item_damage: [
      { component: 'Lampu kerja', remark: 'Rusak' },
      { component: 'Kebocoran', remark: 'Oli hidrolik menetes di silinder boom kiri' },
    ],
  });
  // Leave counts both the first and the last day: day 12 to day 25 is 14 days.
  addLeaveRequest({
    nrp: '18230',
    tanggal_berangkat: date(12),
    tanggal_kembali: date(25),
    durasi: 14,
    catatan: 'Cuti lapangan, pulang ke Malang',
    created_date: date(-2),
    cuti_lapangan: 14,
  });
  addLeaveRequest({
    nrp: '52066',
    tanggal_berangkat: date(5),
    tanggal_kembali: date(18),
    durasi: 14,
    catatan: 'Pernikahan adik',
    created_date: date(-1),
    cuti_lapangan: 12,
    cuti_tahunan: 2,
  });
  // Already answered, so `isOpen` is false for it: it serves as history, as does the refused one
  // after it.
  addLeaveRequest({
    nrp: '12345',
    tanggal_berangkat: date(-68),
    tanggal_kembali: date(-55),
    durasi: 14,
    catatan: 'Pulang ke Malang bersama keluarga',
    created_date: date(-90),
    cuti_lapangan: 14,
    bawa_keluarga: true,
    answer: 1,
  });
  addLeaveRequest({
    nrp: '12345',
    tanggal_berangkat: date(-40),
    tanggal_kembali: date(-38),
    durasi: 3,
    catatan: 'Acara keluarga',
    created_date: date(-45),
    cuti_tahunan: 3,
    answer: 2,
    pesan: 'Belum ada pengganti',
  });
  // Unlike leave, a permit doesn't count the day of return: day 3 to day 5 is 2 days.
  addPermitRequest({
    nrp: '18230',
    tgl_berangkat: date(3),
    tgl_kembali: date(5),
    jml_hari: 2,
    jenis_izin: 'Keluarga sakit',
    note: 'Istri dirawat di Balikpapan',
    created_date: date(-1),
  });
  // The same count for a past permit: from 104 to 102 days ago makes 2 days.
  addPermitRequest({
    nrp: '12345',
    tgl_berangkat: date(-104),
    tgl_kembali: date(-102),
    jml_hari: 2,
    jenis_izin: 'Khitanan anak',
    note: 'Khitanan anak kedua di Malang',
    created_date: date(-111),
    answer: 1,
  });
  addPermitRequest({
    nrp: '12345',
    tgl_berangkat: date(-20),
    tgl_kembali: date(-19),
    jml_hari: 1,
    jenis_izin: 'Urusan dinas di kantor pemerintah',
    note: 'Perpanjangan SIM',
    created_date: date(-22),
    answer: 2,
    pesan: 'Belum ada pengganti',
  });
  // `isOpen` goes along so that callers apply the same rule about a missing answer.
  return { unitChecks, leaveRequests, permitRequests, addUnitCheck, addLeaveRequest, addPermitRequest, isOpen };
}
