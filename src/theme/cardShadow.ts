/** Under every white card of a page. */
export const cardShadow = '0 2px 8px rgba(0, 0, 0, 0.05)';
