/*
 * Adapts an input box to answers kept as positions in a list. The default of -1 matches no row, so
 * without a choice or a list the box has no value.
 */
import { InputBox } from '@/components/older/pickers/InputBox';
import { tailwindColors } from '@/theme/tailwindColors';
import type { ServerOption } from '@/utils/serverOption';

type Props = {
  label: string;
  options?: ServerOption[];
  /** The chosen row. */
  position?: number;
  onChoose: (position: number) => void;
  /** Whether the list is still on its way. */
  isLoading: boolean;
  /** Makes room for a long answer. */
  grows?: boolean;
};

export function AnswerPicker({ label, options, position = -1, onChoose, isLoading, grows = false }: Props) {
  const answer = options?.[position]?.name;
  // With grows set, an answer of 16 characters gets a height of 80, one of 15 stays at 45.
  const minHeight = grows && answer && answer.length > 15 ? 80 : 45;
  return (
    <InputBox
      label={label}
      value={answer}
      optionData={options}
      useIndexReturn
      onOptionChoose={onChoose}
      isLoading={isLoading && !options}
      hasHelper={false}
      style={{ minHeight, paddingHorizontal: 12, backgroundColor: tailwindColors.grey100 }}
    />
  );
}
