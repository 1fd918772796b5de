/*
 * Offers two interchangeable sources of activities and their sub activities, so that a page can be
 * given either: one asks for a unit of the current site, the other is general and ignores the unit
 * for sub activities.
 */
import { appStore } from '@/context';
import { publicNameOf } from '@/context/useSites';
import {
  fetchSiteActivities,
  fetchSiteSubActivities,
  fetchUnitActivities,
  fetchUnitSubActivities,
} from '@/services/operation/activities';
import type { ServerOption } from '@/utils/serverOption';

/** Who says what a unit can do. */
export type ActivitySource = {
  /** Every unit is offered the same. */
  isGeneral: boolean;
  getActivityList: (unit: string) => Promise<ServerOption[]>;
  getSubActivityList: (unit: string, activity: string) => Promise<ServerOption[]>;
};

/**
 * Read from the store at each call, so the constants below don't hold on to an earlier site.
 */
const siteName = () => publicNameOf(appStore.getState());

export const unitMasterData: ActivitySource = {
  isGeneral: false,
  getActivityList: async (unit) => fetchUnitActivities(siteName(), unit),
  getSubActivityList: async (unit, activity) => fetchUnitSubActivities(siteName(), unit, activity),
};

export const siteList: ActivitySource = {
  isGeneral: true,
  getActivityList: fetchSiteActivities,
  getSubActivityList: (_unit, activity) => fetchSiteSubActivities(activity),
};
