import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { InputBox } from './pickers/InputBox';

type Option = { id: number; name: string };

type Props<Choice extends Option> = {
  label: string;
  options?: readonly Choice[];
  value?: Choice;
  /** What the box shows of its choice, if not the name. */
  text?: (choice: Choice) => string;
  onChoose: (choice: Choice) => void;
  isLoading?: boolean;
  isSearchable?: boolean;
  /** Otherwise the box is a little higher for a long text, and grows with what doesn't fit. */
  height?: number;
};

/**
 * One of the site's options. The choice is found by the option's own `id`, since a search or the page itself may have
 * left out others.
 */
export function PickerBox<Choice extends Option>({
  options,
  value,
  text = ({ name }) => name,
  onChoose,
  isSearchable = true,
  height,
  ...picker
}: Props<Choice>) {
  const shown = value && text(value);
  function choose(result: number) {
    const choice = isSearchable ? options?.find(({ id }) => id === result) : options?.[result];
    if (choice) onChoose(choice);
  }
  return (
    <InputBox
      {...picker}
      value={shown}
      optionData={options}
      onOptionChoose={choose}
      useIndexReturn
      isSearchable={isSearchable as true}
      hasHelper={false}
      width={600}
      style={[
        boxLook,
        { marginTop: 0 },
        height ? { height } : { ...growing, minHeight: (shown ?? '').length > 15 ? 64 : 56 },
      ]}
    />
  );
}

/** Keeps a text of several lines off the edge, and a text of one line at the height without. */
const growing = { paddingVertical: 6 };

/** Of all boxes that show a value. */
export const boxLook = {
  paddingLeft: 16,
  borderWidth: 1,
  borderColor: greys.line,
  borderRadius: 12,
  backgroundColor: colors.white,
} as const;
