/**
 * Keeps the goods requests in memory and moves each item along a chain of approvers. An item's
 * `status` alone says where it stands: it waits or is pending at one level, is rejected there, or
 * is approved for good. `goodsWaitingFor` finds what an approver has to decide, and `decideGoods`
 * then writes the outcome into the same item objects, so the next call already sees it. The order
 * of `levels` is the order of approval.
 */
const levels = ['SH', 'SM', 'DVH', 'DH'] as const;
type Level = (typeof levels)[number];

type Goods = {
  id: string;
  status: string;
  nama_barang: string;
  /** Of its picture, or of a supplier's offer. */
  file: string;
  ukuran: string;
  satuan: string;
  kisaran_harga: number;
  kuantitas: number;
  keterangan: string;
  /** What the last approver has said to it. */
  alasan?: string;
};

export type GoodsDecision = { id_item: string; status: string; alasan: string };

/**
 * No level means that the chain has ended, which is how the step after `DH` becomes `Approved`.
 */
const waitingAt = (level?: Level) => (level ? `Waiting Approval ${level}` : 'Approved');
/**
 * A pending item still counts as waiting, so the same approver finds it again and can decide it
 * later.
 */
const isWaitingAt = (level: Level, { status }: Goods) => status === waitingAt(level) || status === `Pending ${level}`;

const goods = (
  id: string,
  status: string,
  [nama_barang, file, ukuran, satuan]: [string, string, string, string],
  kisaran_harga: number,
  kuantitas: number,
  keterangan: string,
): Goods => ({ id, status, nama_barang, file, ukuran, satuan, kisaran_harga, kuantitas, keterangan });

/** The goods that sections ask for. One approver after the other decides them, item by item. */
export function goodsRequestBook(date: (daysAway?: number) => string) {
  // Built anew for each call of `goodsRequestBook`; `decideGoods` changes these items in place.
  const goodsRequests = [
    {
      id: 'RKB-0412',
      no: 'RKB/VUK/PRD/2026/0412',
      nrp: '20455',
      dept: 'PRD',
      tanggal: `${date(-3)} 14:20:00`,
      approvers: { SH: '20871', SM: '17052' } as Partial<Record<Level, string>>,
      items: [
        goods(
          '412-1',
          waitingAt('SH'),
          ['Radio HT 5 Watt', 'radio.png', 'UHF', 'Unit'],
          1_850_000,
          4,
          'Pengganti 4 unit rusak',
        ),
        goods(
          '412-2',
          waitingAt('SH'),
          ['Lampu sorot LED 200 W', 'lamp.png', '200 W', 'Pcs'],
          975_000,
          6,
          'Front loading Pit Selatan',
        ),
        goods(
          '412-3',
          waitingAt('SM'),
          ['Tenda pos pantau', 'penawaran.pdf', '3 x 3 m', 'Set'],
          2_400_000,
          1,
          'Pos pantau Disposal Timur',
        ),
      ],
    },
    {
      id: 'RKB-0415',
      no: 'RKB/VUK/PLT/2026/0415',
      nrp: '52066',
      dept: 'PLT',
      tanggal: `${date(-2)} 09:05:00`,
      approvers: { SH: '17052' },
      items: [
        goods(
          '415-1',
          waitingAt('SH'),
          ['Grease gun pneumatic', 'grease.png', '400 cc', 'Unit'],
          1_250_000,
          2,
          'Untuk lubcar LT-03',
        ),
        goods(
          '415-2',
          'Pending SH',
          ['Kunci momen 3/4 inch', 'wrench.png', '100 - 600 Nm', 'Unit'],
          4_750_000,
          1,
          'Menunggu hasil kalibrasi',
        ),
        goods(
          '415-3',
          waitingAt('DVH'),
          ['Sarung tangan nitril', 'gloves.png', 'L', 'Box'],
          145_000,
          20,
          'Stok workshop',
        ),
      ],
    },
    {
      id: 'RKB-0398',
      no: 'RKB/VUK/PLT/2026/0398',
      nrp: '21102',
      dept: 'PLT',
      tanggal: `${date(-9)} 16:42:00`,
      approvers: { SM: '17052' },
      items: [
        goods(
          '398-1',
          'Pending SM',
          ['Impact wrench 1 inch', 'penawaran.pdf', '1 inch', 'Unit'],
          12_900_000,
          1,
          'Tyre shop',
        ),
        goods(
          '398-2',
          'Rejected SH',
          ['Kipas angin dinding', 'penawaran.pdf', '20 inch', 'Unit'],
          525_000,
          3,
          'Ruang istirahat',
        ),
      ],
    },
  ];

  return {
    goodsRequests,

    /** With the level at which each waits for this approver. */
    goodsWaitingFor: (nrp = '') =>
      goodsRequests.flatMap((request) =>
        levels
          .filter((level) => request.approvers[level] === nrp && request.items.some((item) => isWaitingAt(level, item)))
          .map((level) => ({ ...request, level })),
      ),

    /** Whatever is said to items that are another's to decide changes nothing. */
    decideGoods(id: string, level: Level, decisions: GoodsDecision[]) {
      // An unknown request gives an empty list, so nothing happens. Who is deciding isn't checked
      // here: the caller must do that first.
      const items = goodsRequests.find((request) => request.id === id)?.items ?? [];
      // `filter` has finished before the first item changes, so one call moves an item by one
      // level at most.
      for (const item of items.filter((item) => isWaitingAt(level, item))) {
        // An item without a decision yields no `status` and stays at its level.
        const { status, alasan } = decisions.find(({ id_item }) => id_item === item.id) ?? {};
        item.alasan = alasan;
        // `412-1`, approved at `SH`: index 0 + 1 is `SM`, so it becomes `Waiting Approval SM`.
        // After `DH`, index 4 is undefined and gives `Approved`.
        if (status === 'Approved') item.status = waitingAt(levels[levels.indexOf(level) + 1]);
        if (status === 'Rejected') item.status = `Rejected ${level}`;
        // Only the first two levels can put an item off. At `DVH` or `DH` a `Pending` leaves the
        // status as it was.
        if (status === 'Pending' && (level === 'SH' || level === 'SM')) item.status = `Pending ${level}`;
      }
    },
  };
}
