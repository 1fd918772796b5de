import { Dimensions } from 'react-native';

const { width } = Dimensions.get('window');

/**
 * The `maxFontSizeMultiplier` of columns that share the width of the window. They are measured for the narrowest phone,
 * 320 wide: texts that the system enlarges may take what a wider one has to spare.
 */
export const columnFontLimit = width / 320;

/** That of a page's title, which is large already: its longest word has to fit beside the arrow that leads back. */
export const titleFontLimit = width / 290;
