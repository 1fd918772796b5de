/** As keyed, and booked so: "1.5." or "007" is nobody's to tidy. Nothing before the first key. */
export type Quantity = string | undefined;

export const pressKey = (quantity: Quantity, key: string): Quantity =>
  key === 'C' ? undefined : (quantity ?? '') + key;
