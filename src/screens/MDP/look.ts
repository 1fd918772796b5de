/** The colours of the pages on audits. */
export const look = {
  blue: '#1565C0',
  /** under blue glyphs */
  tint: '#EFF6FF',
  page: '#F5F6FA',
  bad: '#991B1B',
} as const;
