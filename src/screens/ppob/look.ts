/** The blues of the wallet's pages. States and kinds have colours of their own. */
export const look = {
  /** of what carries white texts */
  deep: '#1a237e',
  /** of buttons, glyphs and what is chosen */
  accent: '#3949ab',
  /** under glyphs */
  tint: '#E8EAF6',
} as const;
