/*
 * Offers one of the site's lists as a picker and hands back the whole chosen option, not its
 * position.
 */
import { InputBox } from '@/components/kit';
import { tailwindColors } from '@/theme/tailwindColors';
import type { ServerOption } from '@/utils/serverOption';

type Props = {
  label: string;
  options?: ServerOption[];
  answer?: ServerOption;
  /**
   * Gets undefined if the position matches no option, which callers must take as no answer.
   */
  onChoose: (answer?: ServerOption) => void;
  /** Whether the list is still on its way. */
  isLoading: boolean;
  /** Makes room for a long answer. */
  grows?: boolean;
};

export function AnswerPicker({ label, options, answer, onChoose, isLoading, grows = false }: Props) {
  // The box grows from the sixteenth letter on: a name of 15 letters keeps 45, one of 16 gets 80.
  const minHeight = grows && answer && answer.name.length > 15 ? 80 : 45;
  return (
    <InputBox
      label={label}
      value={answer?.name}
      optionData={options}
      useIndexReturn
      onOptionChoose={(position) => onChoose(options?.[position])}
      isLoading={isLoading && !options}
      hasHelper={false}
      style={{ minHeight, paddingHorizontal: 12, backgroundColor: tailwindColors.grey100 }}
    />
  );
}
