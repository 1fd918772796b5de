import { InputBox } from '@/components/older/pickers/InputBox';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props = {
  label: string;
  value?: string;
  optionData?: { id: number; name: string }[];
  onOptionChoose: (id: number) => void;
  isLoading?: boolean;
  isSearchable?: boolean;
  /** More makes room for a long choice. */
  height?: number;
};

/** A picker of the operation pages. An option's id is its position, so that both kinds of picker tell the same. */
export const PickerBox = ({ height = 56, isSearchable = true, ...picker }: Props) => (
  <InputBox
    {...picker}
    useIndexReturn
    isSearchable={isSearchable as true}
    hasHelper={false}
    width={600}
    style={[boxLook, { marginTop: 0, height }]}
  />
);

/** Of all boxes that show a value on the operation pages. */
export const boxLook = {
  paddingLeft: 16,
  borderWidth: 1,
  borderColor: greys.line,
  borderRadius: 12,
  backgroundColor: colors.white,
} as const;
