import type { Bar } from '@/components/chart/Shape';
import { greys } from '@/theme/greys';
import type { SiteLists } from './siteProductivity';

export const siteNames = ['LOV', 'GWE', 'QRN', 'XAF', 'VAJ', 'RUT', 'QO'] as const;
type Site = (typeof siteNames)[number];

type Panel = {
  loader: string;
  /** Its place in the sites' lists. */
  model: number;
  maxDomain: number;
  /** Sites whose bar is green, whatever they have reached of the plan. */
  unrated: readonly Site[];
  /** Drawn in place of what the sites say. */
  plans?: { [Name in Site]?: number };
  actuals?: { [Name in Site]?: number };
};

const panels: Panel[] = [
  { loader: 'PC2000', model: 0, maxDomain: 1100, unrated: ['XAF', 'VAJ', 'RUT', 'QO'], plans: { XAF: 1 } },
  { loader: 'PC1250', model: 2, maxDomain: 700, unrated: ['XAF', 'VAJ', 'RUT'], plans: { XAF: 1 } },
  { loader: 'PC850', model: 4, maxDomain: 400, unrated: ['XAF'], plans: { XAF: 1 } },
  { loader: 'PC500', model: 5, maxDomain: 350, unrated: ['XAF'], plans: { XAF: 1 } },
  { loader: 'PC400', model: 6, maxDomain: 300, unrated: ['XAF'], plans: { XAF: 0.0001 } },
  { loader: 'CAT6020', model: 1, maxDomain: 1100, unrated: ['XAF', 'VAJ', 'RUT'], plans: { RUT: 1 } },
  {
    loader: 'CAT6015',
    model: 9,
    maxDomain: 700,
    unrated: ['LOV', 'GWE', 'XAF', 'QO'],
    plans: { XAF: 1, QO: 1 },
    actuals: { LOV: 1, GWE: 1, XAF: 1, QO: 1 },
  },
  { loader: 'CAT395', model: 3, maxDomain: 700, unrated: siteNames, plans: { XAF: 1 } },
];

function colorOf(ratio: number) {
  if (ratio < 0.9) return '#ff5252';
  return ratio < 1 ? '#00a8ff' : '#32ff7e';
}

const orOne = (value: number) => (value > 0 ? value : 1);

/** The charts of the loaders, each with a pair of bars for every site. */
export function panelsOf(lists: SiteLists) {
  const { lovProdty, gweProdty, qrnProdty, xafProdty, vajProdty, rutProdty, qoProdty } = lists;
  const ofSites = [lovProdty, gweProdty, qrnProdty, xafProdty, vajProdty, rutProdty, qoProdty];
  return panels.map(({ loader, model, maxDomain, unrated, plans = {}, actuals = {} }) => {
    const columns = siteNames.map((site, place) => {
      const { prodty = 0, plan = 0 } = ofSites[place]?.[model] ?? {};
      const at = place + 2; // the axis begins with a place that stays empty
      const color = unrated.includes(site) ? '#32ff7e' : colorOf(prodty / plan);
      return {
        actual: { at: at - 0.2, height: actuals[site] ?? orOne(prodty), color },
        plan: { at: at + 0.1, height: plans[site] ?? orOne(plan), color: '#a5b1c2' },
      };
    });
    return {
      loader,
      maxDomain,
      actual: columns.map(({ actual }): Bar => actual),
      plan: columns.map(({ plan }): Bar => plan),
    };
  });
}

const unlessUnknown = (value: number) => (value <= 1 ? 'white' : greys.title);

/** What the legend says of a site. On its white ground, what isn't known can't be seen. */
export const legendOf = (actual: number, plan: number) => ({
  plan: { text: String(plan), color: unlessUnknown(plan) },
  actual: { text: String(actual <= 1 ? 0 : actual), color: actual < plan ? 'red' : unlessUnknown(actual) },
});
