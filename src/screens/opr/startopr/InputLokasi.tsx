import { PickerBox } from '@/components/kit';

type Props = {
  parkId?: number;
  setParkId: (id: number) => void;
  parkOptions?: { id: number; name: string }[];
};

/** Where a unit is parked, for whoever has to find it first. Nothing else depends on the choice. */
export function InputLokasi({ parkId, setParkId, parkOptions }: Props) {
  const place = parkOptions?.[parkId ?? -1];
  return (
    <PickerBox
      label="Cek Lokasi Unit"
      options={parkOptions}
      value={place}
      onChoose={({ id }) => setParkId(id)}
      height={(place?.name ?? '').length > 30 ? 80 : 56}
    />
  );
}
