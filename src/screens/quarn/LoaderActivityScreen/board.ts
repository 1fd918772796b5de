import { settings } from '@/config/settings';
import type { LoaderUnit } from '@/services/quarn/loaderActivity';

/** One loader. `activityId` is the code that it shows: that of the site, until another one is pressed. */
export type LoaderActivityRow = LoaderUnit & { activityId: string };

/** The models from top to bottom. Two of them are one group. */
const modelOrder = [
  ['PC2000-8'],
  ['PC1250-8R'],
  ['PC850-8R1'],
  ['PC500LC-10R'],
  ['PC400LCSE-8'],
  ['PC300-8MO'],
  ['PC210-10MO', 'PC200-8MO'],
  ['6020B'],
  ['B015B'],
  ['CAT395'],
];

/** The loaders model by model, each group as the site has it. Other units have no place on the board. */
export const toBoard = (units: LoaderUnit[]) =>
  modelOrder.flatMap((models) =>
    units
      .filter(({ model }) => models.includes(model))
      .map((unit): LoaderActivityRow => ({ ...unit, activityId: unit.abc_id })),
  );

/** What a loader can be switched to, from left to right. */
export const activities = [
  { label: 'OL', name: 'OB Loading', code: 'OB01' },
  { label: 'CL', name: 'Coal Loading', code: 'CG01' },
  { label: 'OS', name: 'OB General', code: 'OB11' },
  { label: 'CC', name: 'Coal Cleaning', code: 'CG12' },
  { label: 'HS', name: 'HRM Support', code: 'HR11' },
  { label: 'OR', name: 'OB Road Maint', code: 'OB06' },
  { label: 'OC', name: 'OB Land Clearing', code: 'OB07' },
  { label: 'DW', name: 'Waywork', code: settings.wayworkCode },
];

export type Activity = (typeof activities)[number];

/** Sites have several codes for waywork. All of them begin alike. */
export const isLit = ({ label, code }: Activity, activityId: string) =>
  label === 'DW' ? activityId.startsWith('DW') : activityId === code;
