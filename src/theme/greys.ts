/**
 * The greys of texts, lines and grounds, from dark to light. Pages name no others, unless theirs are given. Down to `muted`,
 * texts can be read in the sun on every ground here.
 */
export const greys = {
  title: '#1A1A1A',
  text: '#4B5563',
  /** of a caption, or of a value's name */
  label: '#707070',
  /** of what explains, and of glyphs in fields */
  muted: '#666E7B',
  /** of a placeholder */
  hint: '#9CA3AF',
  /** of a chevron, or of what is off */
  mark: '#BDBDBD',
  line: '#E5E7EB',
  fill: '#F5F5F5',
  page: '#F9F9F9',
} as const;
