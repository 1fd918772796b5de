/*
 * Lists visits to the pages for running and servicing units, as data for visit.ts. Where `nrp` is
 * given, that user is signed in at the start instead of the default one.
 */
import type { Visit } from '../visit.ts';

/**
 * `LubHistory` has its last entry at `Location: Workshop`, so `HM`, `QUANTITY`, `5` and `Enter`
 * are pressed while filling, and `Simpan & Kirim` and `Confirm` send. `07:00` stays whole, because
 * an entry is split at a colon with a space after it.
 */
export const operationPages: Visit[] = [
  {
    route: 'StartOpr',
    nrp: '20871',
    steps: 'Pilih Alat > DT4003 > Confirm > HM/KM Start: 12700 > Activity: LOAD & HAUL > Sub Activity: Hauling OB',
    needs: 0,
  },
  { route: 'PreUse', nrp: '18230' },
  { route: 'StopOpr', nrp: '18230', steps: 'Hourmeter: 18260 > Lokasi Parkir: Pit Stop 2 > Kirim' },
  {
    route: 'ChangeAct',
    nrp: '18230',
    steps: 'Activity: COAL HAULING > Sub Activity: Hauling Coal ROM - Crusher > Kirim',
  },
  {
    route: 'Breakdown',
    nrp: '18230',
    steps: 'Minta Perbaikan > Workshop > Deskripsi kerusakan: Rem blong > HM Breakdown: 18255 > Confirm',
  },
  { route: 'Hourmeter' },
  { route: 'DarHistory', nrp: '52066' },
  {
    route: 'AktivitasHarian',
    nrp: '52066',
    steps:
      'Jenis Wo: General > Section: Track > Tanggal: 2026-03-01 > ID Breakdown: 2026-03-01 - Non Unit - - > ' +
      'Activity: Training > Jam Mulai: 07:00 > Jam Stop: 11:30 > Keterangan: Pelatihan > Simpan & Kirim',
  },
  {
    route: 'LubHistory',
    nrp: '52066',
    steps:
      'Transaksi baru > STORAGE: TANK WORKSHOP > Confirm > Code Number: DT4007 > HM > Lubrican Type: Coolant Pre-mix > ' +
      'QUANTITY > 5 > Enter > Component: Engine > Position: LH > Status: Top Up > Location: Workshop > ' +
      'Simpan & Kirim > Confirm',
  },
  { route: 'Oil & Grease Transaction', nrp: '52066' },
  { route: 'Hazard' },
];
