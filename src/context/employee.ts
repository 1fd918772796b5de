// What is read of the employee's role. Anything odd in the records makes a condition false.
import type { UserData } from './record';

/** The employee sub-group as a number: no text is group 0. Not a number, which equals and exceeds nothing, when there is none. */
export const subGroupOf = ({ sub_empl }: Partial<UserData>) =>
  typeof sub_empl === 'string' || typeof sub_empl === 'number' ? Number(sub_empl) : Number.NaN;

const isOneOf = (value: unknown, ...allowed: string[]) => allowed.includes(value as string);

/** Sees the analyses of production. */
export const getShowWfaMenu = (user?: UserData) =>
  isOneOf(user?.perusahaan, 'TARVO', 'ZUV') && isOneOf(user?.dept, 'COE', 'ENG', 'MNG') && subGroupOf(user ?? {}) < 5;

/** Sees the reports of the devices on board. Nobody has both this and the analyses: they need different companies. */
export const getShowDevMenu = (user?: UserData) =>
  isOneOf(user?.perusahaan, 'VUK') && isOneOf(user?.dept, 'PRD', 'SDV', 'CSS');

export const getShowMurvexMenu = (user?: UserData) => isOneOf(user?.perusahaan, 'VUK');
