/** A card whose rows bring their own room. */
export const rowCard = { gap: 0, paddingVertical: 6 } as const;
