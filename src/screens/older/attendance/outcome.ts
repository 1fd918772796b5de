import type { ServerOption } from '@/utils/serverOption';

/** Their position in the site's lists alone decides: the codes are for the server. */
type Choice = Pick<ServerOption, 'id'>;

export type FtwChoices<Option = Choice> = {
  lokasi?: Option;
  jam?: Option;
  sehat?: Option;
  obat?: Option;
  jenisObat?: Option;
};

export type FitnessOutcome = 'FIT' | 'OBSERVASI' | 'UNFIT';

/** None until the four main choices are made. */
export function outcomeOf({ lokasi, jam, sehat, obat }: FtwChoices): FitnessOutcome | undefined {
  if (!lokasi || !jam || !sehat || !obat) return;
  if (jam.id === 0) return 'UNFIT';
  return jam.id === 1 || obat.id === 0 || sehat.id === 1 ? 'OBSERVASI' : 'FIT';
}

export const asksForMedicine = ({ obat }: FtwChoices) => obat !== undefined && obat.id !== 1;

/** Whoever has taken medicine says which before signing. */
export const canSign = (choices: FtwChoices) =>
  outcomeOf(choices) !== undefined && (choices.obat?.id !== 0 || choices.jenisObat !== undefined);
