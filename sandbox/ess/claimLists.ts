import type { Person } from '../people.ts';

type Kind = { id: string; jenis: string; sub?: [jenis: string, nominal: number][] };

/** What can be claimed. The employee's ceiling binds the first two. */
export const claimKinds: Kind[] = [
  { id: 'RJL', jenis: 'Rawat Jalan' },
  { id: 'GIG', jenis: 'Perawatan Gigi' },
  { id: 'BER', jenis: 'Bersalin', sub: [['Persalinan', 7_500_000]] },
  {
    id: 'LEN',
    jenis: 'Lensa Kacamata',
    sub: [
      ['Monofokus', 450_000],
      ['Bifokus', 700_000],
      ['Progresif', 1_100_000],
    ],
  },
  {
    id: 'PER',
    jenis: 'Perangkat Medis',
    sub: [
      ['Tongkat', 250_000],
      ['Alat bantu dengar', 3_000_000],
    ],
  },
  {
    id: 'SCH',
    jenis: 'Skrining Kesehatan',
    sub: [
      ['Pemeriksaan darah', 350_000],
      ['Pemeriksaan mata', 200_000],
    ],
  },
  { id: 'VAK', jenis: 'Vaksinasi' },
];

/** Who can be treated, with the name if the site knows it. A birth is claimed for the wife. */
export function relativesOf({ nama, keluarga }: Person, kind?: string) {
  const family = (Array.isArray(keluarga) ? keluarga : []).map(({ ket_hub, nama_keluarga }) => ({
    id: ket_hub.slice(0, 3).toUpperCase(),
    hubungan: ket_hub,
    nama: nama_keluarga,
  }));
  if (kind === 'BER') return family.filter(({ hubungan }) => hubungan === 'Istri');
  return [{ id: 'KRY', hubungan: 'Karyawan', nama }, ...family, { id: 'ORT', hubungan: 'Orang Tua', nama: null }];
}
