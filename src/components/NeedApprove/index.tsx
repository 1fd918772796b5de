/**
 * Draws nothing: both props are accepted and ignored.
 */
export const NeedApprove = (_: { showTitle?: boolean; onClose?: () => void }) => null;
