/*
 * Gives the banner's height, an empty block of that height, and a gradient that draws nothing.
 */
import { Dimensions, View } from 'react-native';

export const BANNER_HEIGHT = Dimensions.get('window').height * 0.45;
export const BannerSlider = () => <View style={{ height: BANNER_HEIGHT }} />;
export const StatusBarWhiteGradient = (_: { visible: boolean }) => null;
