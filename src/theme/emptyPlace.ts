/** The frame of a place that waits to be filled. */
export const emptyPlace = {
  borderWidth: 2,
  borderStyle: 'dashed',
  borderColor: '#D1D5DB',
  borderRadius: 12,
  backgroundColor: '#FAFAFA',
} as const;
