import { groupDigits } from '@/utils/rupiah';

/** Under a trillion: beyond, nobody means it, and figures would leave their lines. */
const MOST_DIGITS = 12;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * The digits of a price after its grouped text has been edited, and where the caret then belongs: with as many digits
 * behind it as before, and never behind a grouping mark, where the next Backspace would find nothing to delete.
 */
export function editPrice(before: string, text: string, caret: number) {
  const typed = digitsOf(text);
  const digits = typed.length > MOST_DIGITS ? before : typed;
  const shown = groupDigits(digits);
  const behind = digitsOf(text.slice(caret)).length;
  let position = 0;
  while (digitsOf(shown.slice(position)).length > behind) position++;
  return { digits, caret: position };
}
