import { OptionSheet } from '@/components/pickers/OptionSheet';
import type { ServerOption } from '@/components/pickers/pickerOption';

type Props = {
  visible: boolean;
  onClose: () => void;
  lokasiOptions: ServerOption[];
  onSelect: (option: ServerOption, index: number) => void;
};

export const LocationSheet = ({ lokasiOptions, ...sheet }: Props) => (
  <OptionSheet
    {...sheet}
    options={lokasiOptions}
    title="Pilih Lokasi Kerja"
    noun="lokasi"
    icon="map-marker"
    itemIcon="map-marker-outline"
    color="#FF9800"
    backgroundColor="#FFE0B2"
  />
);
