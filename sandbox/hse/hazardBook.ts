/** A reported hazard. Whoever is in charge of it has to remove it. */
export type Hazard = {
  id: number;
  /** Who has reported it, and who is in charge. */
  nrp: string;
  pic_nrp: string;
  dept: string;
  lokasi: string;
  detail: string;
  kategori: string;
  kode: string;
  deskripsi: string;
  perbaikan: string;
  status: string;
  created_date: string;
  /** Those of the practice itself have none. */
  photo?: Blob;
  /** What has been done about it, with a photo, since it was reported. */
  followUp?: { perbaikan: string; photo: Blob };
};

/** What the group leader has to see to when the practice begins. */
const PAST: [
  daysAgo: number,
  nrp: string,
  hazard: Pick<Hazard, 'lokasi' | 'detail' | 'kategori' | 'deskripsi' | 'status'>,
][] = [
  [
    3,
    '18230',
    {
      lokasi: 'Jalan Hauling KM 12 - KM 18',
      detail: 'KM 14',
      kategori: 'Jalan',
      deskripsi: 'Tanggul jalan lebih rendah dari setengah roda',
      status: 'Progress',
    },
  ],
  [
    1,
    '52066',
    {
      lokasi: 'Parkir Utara',
      detail: 'Baris 2',
      kategori: 'Penerangan kurang',
      deskripsi: 'Lampu tower mati, unit parkir tidak terlihat',
      status: 'Open',
    },
  ],
];

/** The hazards of the site, the newest last. */
export function hazardBook(date: (daysAway?: number) => string) {
  const hazards: Hazard[] = [];
  const addHazard = (hazard: Omit<Hazard, 'id' | 'created_date'>, daysAgo = 0) =>
    void hazards.push({ id: 8101 + hazards.length, created_date: date(-daysAgo), ...hazard });

  for (const [daysAgo, nrp, hazard] of PAST)
    addHazard({ nrp, pic_nrp: '20871', dept: 'Produksi', kode: 'M', perbaikan: 'Dipasang rambu', ...hazard }, daysAgo);
  return { hazards, addHazard };
}
