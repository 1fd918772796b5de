/**
 * Renders nothing and takes no props.
 */
export const HourlyProd = () => null;
