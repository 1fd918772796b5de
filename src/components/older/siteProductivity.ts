import { create } from 'zustand';
import { _getTanggal } from '@/utils/date';

/** What one model of loader has done at a site, beside its plan. */
export type LoaderProdtyEntry = { id: number; model: string; plan: number; prodty: number };

/** Those that are asked for and told of by the same names. */
export const loaderModels = [
  'PC2000-8',
  '6020B',
  'PC1250-8R',
  'CAT395',
  'PC850-8R1',
  'PC500LC-10R',
  'PC400LCSE-8',
  'PC300-8MO',
  'HD785-7',
];

const zeroList = [...loaderModels, 'CAT6015'].map(
  (model, id): LoaderProdtyEntry => ({ id, model, plan: 0, prodty: 0 }),
);

/** One list a site, each empty until it has been loaded. */
const listsOf = (list: LoaderProdtyEntry[]) => ({
  lovProdty: list,
  gweProdty: list,
  qrnProdty: list,
  xafProdty: list,
  vajProdty: list,
  rutProdty: list,
  qoProdty: list,
});

export type SiteLists = ReturnType<typeof listsOf>;

type Productivity = SiteLists & {
  beginDate: string;
  endDate: string;
  setPeriodBegin: (beginDate: string) => void;
  setPeriodEnd: (endDate: string) => void;
  getVajProdty: (begin: string, end: string, models: readonly string[], activity: string) => void;
};

/** The productivity of the loaders at seven sites. No server tells of it yet, so loading gives zeros. */
export const useSiteProductivity = create<Productivity>()((set) => {
  const today = _getTanggal(new Date());
  return {
    ...listsOf([]),
    beginDate: today,
    endDate: today,
    setPeriodBegin: (beginDate) => set({ beginDate }),
    setPeriodEnd: (endDate) => set({ endDate }),
    getVajProdty: () => set(listsOf(zeroList)),
  };
});
