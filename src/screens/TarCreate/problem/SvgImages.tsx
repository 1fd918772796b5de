import { Path, Svg } from 'react-native-svg';

/** Photos, one before the other. */
export const SvgImages = () => (
  <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32" fill="none">
    <Path
      d="M9 4h17a3 3 0 0 1 3 3v13a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3ZM6.5 19l6-6 10 10M18 18l4-4 7 6M21.5 9.5h.01M2.5 10v15.5a3 3 0 0 0 3 3H23"
      stroke="#9CA3AF"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
