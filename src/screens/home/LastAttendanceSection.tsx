/**
 * Renders nothing and takes no props.
 */
export const LastAttendanceSection = () => null;
