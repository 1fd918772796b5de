import { settings } from '../../src/config/settings.ts';

/** What an excavator can be booked on, by code: the activity and the sub-activity. */
export const activities: Record<string, [activity: string, sub: string]> = {
  OB01: ['OVERBURDEN', 'OB Loading'],
  OB06: ['OVERBURDEN', 'OB Road Maintenance'],
  OB07: ['OVERBURDEN', 'OB Land Clearing'],
  OB11: ['OVERBURDEN', 'OB General'],
  CG01: ['COAL GETTING', 'Coal Loading'],
  CG12: ['COAL GETTING', 'Coal Cleaning'],
  HR11: ['HAUL ROAD', 'HRM Support'],
  [settings.wayworkCode]: ['WAYWORK', 'Waywork'],
};
