import { groupDigits } from '@/utils/rupiah';

/** Under a trillion: beyond, nobody means it, and figures would leave their lines. */
const MOST_DIGITS = 12;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * The place in a grouped text that has so many digits behind it. It is never behind a grouping mark, where the next Backspace
 * would find nothing to delete.
 */
export function caretBefore(digits: number, shown: string) {
  let position = 0;
  while (digitsOf(shown.slice(position)).length > digits) position++;
  return position;
}

/** The digits of a price after its grouped text has been edited, and where the caret then belongs: before the same digits. */
export function editPrice(before: string, text: string, caret: number) {
  const typed = digitsOf(text);
  const digits = typed.length > MOST_DIGITS ? before : typed;
  return { digits, caret: caretBefore(digitsOf(text.slice(caret)).length, groupDigits(digits)) };
}
