import type { Visit } from '../visit.ts';

export const finPages: Visit[] = [
  { route: 'TechnicalAnalysisReport', nrp: '52066' },
  { route: 'Fin', steps: 'Reload' },
  {
    route: 'FinAct',
    steps:
      'Chart Account: 610200 > Account Name: Ban > Original Amount: 1500000 > Adjustment: -250000 > User Id: 88 > ' +
      'Cost Center: 4100 > Ref: BA-17 > Company: PT Tarvo Logistik > Site: VUK > Division: Plant > Simpan',
  },
];
