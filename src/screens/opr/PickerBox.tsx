import { StyleSheet } from 'react-native';
import { InputBox } from '@/components/older/pickers/InputBox';
import { greys } from '@/theme/greys';

type Props = {
  label: string;
  value?: string;
  optionData?: { id: number; name: string }[];
  onOptionChoose: (id: number) => void;
  isLoading?: boolean;
  isSearchable?: boolean;
  /** Makes room for a long choice. */
  isTall?: boolean;
};

/** A picker of the operation pages. An option's id is its position, so that both kinds of picker tell the same. */
export const PickerBox = ({ isTall = false, isSearchable = true, ...picker }: Props) => (
  <InputBox
    {...picker}
    useIndexReturn
    isSearchable={isSearchable as true}
    hasHelper={false}
    width={600}
    style={[styles.box, { height: isTall ? 80 : 56 }]}
  />
);

const styles = StyleSheet.create({
  box: {
    marginTop: 0,
    paddingLeft: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
});
