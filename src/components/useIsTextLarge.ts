import { useWindowDimensions } from 'react-native';

/** Whether the system's text is so large that what usually stands side by side has to go below each other. */
export const useIsTextLarge = () => useWindowDimensions().fontScale >= 1.4;
