/*
 * Lets the user pick one ServerOption from a list: the picker shows the chosen option's name and
 * returns an index, which is turned back into the whole option for onChoose.
 */
import { boxLook, InputOption } from '@/components/kit';
import type { ServerOption } from '@/utils/serverOption';

/** A long choice takes two lines. */
export const pickerLook = { ...boxLook, paddingVertical: 6 };

type Props = {
  label: string;
  options?: ServerOption[];
  value?: ServerOption;
  onChoose: (option: ServerOption) => void;
  isSearchable?: boolean;
  isLoading?: boolean;
};

/** One of a list of the site. */
export const Choice = ({ options, value, onChoose, isSearchable = false, ...picker }: Props) => (
  <InputOption
    {...picker}
    value={value?.name}
    optionData={options}
    useIndexReturn
    isSearchable={isSearchable as true}
    onOptionChoose={(id: number) => {
      // Without a list, or with an index outside it, nothing is reported.
      const option = options?.[id];
      if (option) onChoose(option);
    }}
    hasHelper={false}
    style={pickerLook}
  />
);
