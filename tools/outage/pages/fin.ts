/*
 * The visits to the pages for technical reports, safety achievement and finance, two of them with
 * a form of several entries.
 */
import type { Visit } from '../visit.ts';

/**
 * The steps of `TarCreate` hold a form within a form: "Save" closes the new part, and the report's
 * own entries follow up to "Simpan", so the order matters. Its hours have a decimal comma, "1,5".
 */
export const finPages: Visit[] = [
  { route: 'TechnicalAnalysisReport', nrp: '52066' },
  {
    route: 'TarCreate',
    nrp: '52066',
    steps:
      'Cari ID Breakdown/Nomor Unit: BD-4104 > Hour Meter: 18250 > Lanjutkan > Add New Part Problem > ' +
      'Part Name: Rim lock > Part Number: 706-7K > Quantity: 1 > Remark Problem: Longgar > Save > ' +
      'ISSUE: Ban aus > FAILURE ANALYSIS: Rim lock longgar > RECOMENDED PREVENTIVE ACTION: Periksa rim lock > ' +
      'Click to upload Image Upload Image dengan format JPG, JPEG & PNG > Galeri: src/assets/image/logo.png > ' +
      'CORRECTION MADE: Ganti ban > TIME CORRECTION MADE: 1,5 > Pilih Pengawas: Rahmat Hidayat > Simpan',
    needs: 2,
  },
  { route: 'TarDetail', params: { id: 71, no: 'TAR-071-03-2026' }, nrp: '20871' },
  { route: 'SapAchScreen', excused: { 'is blank': 'a site that has achieved nothing shows neither chart nor text' } },
  { route: 'SAPClose', nrp: '20871', excused: { 'is blank': 'it stays empty without a word' } },
  { route: 'Fin', steps: 'Reload' },
  {
    route: 'FinAct',
    steps:
      'Chart Account: 610200 > Account Name: Ban > Original Amount: 1500000 > Adjustment: -250000 > User Id: 88 > ' +
      'Cost Center: 4100 > Ref: BA-17 > Company: PT Tarvo Logistik > Site: VUK > Division: Plant > Simpan',
  },
];
