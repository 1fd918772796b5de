import { Dimensions } from 'react-native';

/**
 * The `maxFontSizeMultiplier` of columns that share the width of the window. They are measured for the narrowest phone,
 * 320 wide: texts that the system enlarges may take what a wider one has to spare.
 */
export const columnFontLimit = Dimensions.get('window').width / 320;
