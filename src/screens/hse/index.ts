/** The safety reports and their histories by their names. Route tables load each screen's own file, late. */
export { default as UnsafeCondHistory } from './UnsafeCondHistory';
export { default as UnsafeConditionScreen } from './UnsafeConditionScreen';
