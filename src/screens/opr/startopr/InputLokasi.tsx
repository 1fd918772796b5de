import { PickerBox } from '../PickerBox';

type Props = {
  parkId?: number;
  setParkId: (id: number) => void;
  parkOptions?: { id: number; name: string }[];
};

/** Where a unit is parked, for whoever has to find it first. Nothing else depends on the choice. */
export const InputLokasi = ({ parkId, setParkId, parkOptions }: Props) => {
  const name = parkOptions?.[parkId ?? -1]?.name ?? '';
  return (
    <PickerBox
      label="Cek Lokasi Unit"
      value={name}
      optionData={parkOptions}
      onOptionChoose={setParkId}
      height={name.length > 30 ? 80 : undefined}
    />
  );
};
