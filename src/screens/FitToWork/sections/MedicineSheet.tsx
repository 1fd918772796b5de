import { OptionSheet } from '@/components/pickers/OptionSheet';
import type { ServerOption } from '@/components/pickers/pickerOption';

type Props = {
  visible: boolean;
  onClose: () => void;
  jenisObatOptions: ServerOption[];
  onSelect: (option: ServerOption, index: number) => void;
};

export const MedicineSheet = ({ jenisObatOptions, ...sheet }: Props) => (
  <OptionSheet
    {...sheet}
    options={jenisObatOptions}
    title="Pilih Jenis Obat"
    noun="jenis obat"
    icon="pill"
    color="#F44336"
    backgroundColor="#FEE2E2"
  />
);
