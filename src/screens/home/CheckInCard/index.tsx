/**
 * Renders nothing, whatever press handler and loading flag it is given.
 */
export const CheckInCard = (_: { onPress: () => void; loading: boolean }) => null;
