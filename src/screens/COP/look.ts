/** The colours of the programme's pages. */
export const look = {
  blue: '#1565C0',
  /** under blue glyphs and texts */
  tint: '#E3F2FD',
  page: '#F4F6FA',
  /** of an amount within the ceiling */
  good: '#059669',
} as const;
