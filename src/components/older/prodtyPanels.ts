import type { LoaderProdtyEntry, SiteLists } from '@/context/siteProductivity';

export const siteNames = ['LOV', 'GWE', 'QRN', 'XAF', 'VAJ', 'RUT', 'QO'] as const;
type Site = (typeof siteNames)[number];

/** One site's column: its place on the axis, and what is drawn there. */
export type SitePoint = { at: number; height: number; color: string };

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

function colorOf({ prodty, plan }: LoaderProdtyEntry) {
  const ratio = prodty / plan;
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
      const entry = ofSites[place]?.[model] ?? { id: model, model: loader, plan: 0, prodty: 0 };
      const at = place + 2; // the axis begins with a place that stays empty
      const color = unrated.includes(site) ? '#32ff7e' : colorOf(entry);
      return {
        actual: { at: at - 0.2, height: actuals[site] ?? orOne(entry.prodty), color },
        plan: { at: at + 0.1, height: plans[site] ?? orOne(entry.plan), color: '#a5b1c2' },
      };
    });
    return {
      loader,
      maxDomain,
      actual: columns.map(({ actual }): SitePoint => actual),
      plan: columns.map(({ plan }): SitePoint => plan),
    };
  });
}

/** What the legend says of a site. What isn't known can't be seen there, unless there is a plan for it. */
export function legendOf(actual: number, plan: number) {
  const shown = actual <= 1 ? 0 : actual;
  if (actual < plan) return { text: String(shown), color: 'red' };
  return { text: String(shown), color: actual <= 1 ? 'white' : '#1A1A1A' };
}
