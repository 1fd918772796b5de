/**
 * An empty panel: it draws nothing and reads no data.
 */
export const Achievement = () => null;
