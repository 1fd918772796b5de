import { columnFontLimit } from '@/theme/columnFontLimit';

/** Of the hint in a field for a number, whose text grows up to `columnFontLimit`: the longest has to fit on any phone. */
export const hintSize = Math.min(12, 11 * columnFontLimit);
