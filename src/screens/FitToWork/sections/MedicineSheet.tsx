/*
 * Presents the kinds of medicine in the shared option sheet, with the same title, icon and colours
 * as the medicine field of HealthMedicineSection; visibility, closing and selection stay with the
 * caller.
 */
import type { ComponentProps } from 'react';
import { OptionSheet } from '@/components/kit/OptionSheet';
import type { ServerOption } from '@/utils/serverOption';

type Props = Pick<ComponentProps<typeof OptionSheet>, 'visible' | 'onClose' | 'onSelect'> & {
  jenisObatOptions: ServerOption[];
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
