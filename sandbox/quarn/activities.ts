import { settings } from '../../src/config/settings.ts';

/** What dispatch can book a unit on, by code: the activity and the sub-activity. */
export const activities: Record<string, [activity: string, sub: string]> = {
  OB01: ['OVERBURDEN', 'OB Loading'],
  OB02: ['OVERBURDEN', 'OB Hauling'],
  OB06: ['OVERBURDEN', 'OB Road Maintenance'],
  OB07: ['OVERBURDEN', 'OB Land Clearing'],
  OB11: ['OVERBURDEN', 'OB General'],
  CG01: ['COAL GETTING', 'Coal Loading'],
  CG02: ['COAL GETTING', 'Coal Hauling ke ROM'],
  CG12: ['COAL GETTING', 'Coal Cleaning'],
  CH02: ['COAL HAULING', 'Coal Hauling ROM - Crusher'],
  HR06: ['HAUL ROAD', 'Haul Road Maintenance'],
  HR11: ['HAUL ROAD', 'HRM Support'],
  GS01: ['GENERAL SERVICE', 'Antar Jemput'],
  PL01: ['PLANT', 'Field Service'],
  [settings.wayworkCode]: ['WAYWORK', 'Waywork'],
};
