import { Text, TextButton } from '@/components/kit';
import type { DataUnitOption } from '@/services/fin/technicalReports';
import type { TarUnitInput } from '../unitInput';
import type { useSubmitTar } from './useSubmitTar';

type Props = ReturnType<typeof useSubmitTar> & {
  unitInput: TarUnitInput;
  idBreakDown: DataUnitOption['originalId'];
  codeNumber: string;
  handleSetView: (step: 1) => void;
};

/** What has failed, why, and who has seen it. */
export const MainPartProblem = ({ handleSetView }: Props) => (
  <>
    <Text>MAIN PART PROBLEM</Text>
    <TextButton title="Batal" type="secondary" onPress={() => handleSetView(1)} />
  </>
);
