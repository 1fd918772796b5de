/** The chosen rows by their position in the site's lists, which alone decides: the rows' codes are for the server. */
export type FtwChoices = {
  lokasiId?: number;
  jamId?: number;
  sehatId?: number;
  obatId?: number;
  jenisObatId?: number;
};

export type FitnessOutcome = 'FIT' | 'OBSERVASI' | 'UNFIT';

/** None until the four main choices are made. */
export function outcomeOf({ lokasiId, jamId, sehatId, obatId }: FtwChoices): FitnessOutcome | undefined {
  if ([lokasiId, jamId, sehatId, obatId].includes(undefined)) return;
  if (jamId === 0) return 'UNFIT';
  return jamId === 1 || obatId === 0 || sehatId === 1 ? 'OBSERVASI' : 'FIT';
}

export const asksForMedicine = ({ obatId }: FtwChoices) => obatId !== undefined && obatId !== 1;

/** Whoever has taken medicine says which before signing. */
export const canSign = (choices: FtwChoices) =>
  outcomeOf(choices) !== undefined && (choices.obatId !== 0 || choices.jenisObatId !== undefined);
