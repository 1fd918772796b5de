import { SelectField } from '@/components/kit';

type Props = { banks: readonly string[]; value: string; onChange: (bank: string) => void };

/** The bank to which the money is paid. Once chosen, it can be changed but not taken back. */
export const BankPicker = ({ banks, ...field }: Props) => (
  <SelectField {...field} label="Informasi Bank" title="Pilih Bank" options={banks} placeholder="-- Pilih Bank --" />
);
