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
  photo: Blob;
};

/** The hazards of the site, the newest last. */
export function hazardBook(date: () => string) {
  const hazards: Hazard[] = [];
  return {
    hazards,
    addHazard: (hazard: Omit<Hazard, 'id' | 'created_date'>) =>
      void hazards.push({ id: 8101 + hazards.length, created_date: date(), ...hazard }),
  };
}
