/*
 * Presents the work locations in the shared option sheet with fixed wording and colours, while the
 * caller keeps control of its visibility, closing and selection through props passed on unchanged.
 */
import type { ComponentProps } from 'react';
import { OptionSheet } from '@/components/kit';
import type { ServerOption } from '@/utils/serverOption';

type Props = Pick<ComponentProps<typeof OptionSheet>, 'visible' | 'onClose' | 'onSelect'> & {
  lokasiOptions: ServerOption[];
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
