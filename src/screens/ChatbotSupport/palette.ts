/** Of the chat assistant, whose pages have a look of their own. */
export const palette = {
  ground: '#FDFDFD',
  text: '#111827',
  secondary: '#374151',
  muted: '#9CA3AF',
  accent: '#1565C0',
  bubble: '#F2EFF0',
  danger: '#DC2626',
  white: '#FFFFFF',
};
