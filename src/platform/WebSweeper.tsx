/** A browser keeps the storage of other sites to itself. */
export const WebSweeper = () => null;
