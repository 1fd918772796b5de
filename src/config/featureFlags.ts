export const FEATURE_FLAGS = {
  MURVEX_ENABLED: true,
  ACTIVITY_AGENDA_ENABLED: true,
  MDP_ENABLED: false,
  COP_ENABLED: true,
};
export default FEATURE_FLAGS;

/** The sites on which the wallet shows. */
export const MURVEX_SITES = ['VUK'];

/** Reads the fetched site list alone: without it the wallet stays hidden everywhere. */
export const isMurvexAvailable = ({ sites, siteId }: { sites: { name: string }[]; siteId: number | null }) =>
  FEATURE_FLAGS.MURVEX_ENABLED && MURVEX_SITES.includes(sites[siteId ?? -1]?.name ?? '');
