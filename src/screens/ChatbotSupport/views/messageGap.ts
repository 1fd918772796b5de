/** Below every message, and below what stands for one. */
export const messageGap = 20;
