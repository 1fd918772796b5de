/*
 * Lays gradients over the banner and the status bar: black ones that darken the picture, and ones
 * in the page's colour that let it dissolve. Each fills a box from the shared styles, which lets
 * touches through to what lies beneath. Colours and locations are paired by position, so both
 * lists must keep the same length. Only the status bar's gradient changes while shown: its opacity
 * glides between 0 and 1.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { useGlide } from '@/components/useGlide';
import { greys } from '@/theme/greys';
import { hexToRgba } from '@/utils/color';
import { styles } from './styles';

/**
 * The bottom gradient ends in this colour at full strength; any other than the page's own would
 * leave a visible edge below the banner.
 */
const PAGE = greys.page;
/**
 * Called for many stops with uneven steps, which make a soft curve; two stops alone would fade in
 * a straight line.
 */
const black = (opacity: number) => hexToRgba('#000000', opacity);
/**
 * Fades to the page's colour at opacity 0 rather than to 'transparent', which is a black without
 * opacity and can grey the blend.
 */
const page = (opacity: number) => hexToRgba(PAGE, opacity);

/** Keeps the status bar readable on bright pictures. */
export const TopGradientOverlay = () => (
  <View style={styles.topOverlay}>
    <LinearGradient
      colors={[black(0.45), black(0.43), black(0.36), black(0.27), black(0.18), black(0.09), black(0.025), black(0)]}
      locations={[0, 0.14, 0.29, 0.43, 0.57, 0.71, 0.86, 1]}
      style={StyleSheet.absoluteFill}
    />
  </View>
);

/** Lets the banner run out into the page. */
export const BottomGradientOverlay = () => (
  <View style={styles.bottomOverlay}>
    <LinearGradient
      colors={[page(0), page(0.04), page(0.15), page(0.34), page(0.57), page(0.78), page(0.93), PAGE]}
      locations={[0, 0.1, 0.25, 0.42, 0.6, 0.75, 0.9, 1]}
      style={StyleSheet.absoluteFill}
    />
  </View>
);

/** Darkens the sides of the banner. */
export const LeftRightGradientOverlay = () => (
  <View style={styles.leftRightOverlay}>
    <LinearGradient
      colors={[black(0.3), black(0), black(0), black(0.3)]}
      locations={[0, 0.1, 0.9, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  </View>
);

/** Keeps the status bar readable over the blocks that scroll under it. */
export const StatusBarWhiteGradient = ({ visible }: { visible: boolean }) => (
  <Animated.View style={[styles.statusBarOverlay, { opacity: useGlide(visible ? 1 : 0, { duration: 250 }) }]}>
    <LinearGradient
      colors={[page(0.97), page(0.93), page(0.78), page(0.57), page(0.27), page(0.09), page(0)]}
      locations={[0, 0.14, 0.29, 0.5, 0.71, 0.86, 1]}
      style={StyleSheet.absoluteFill}
    />
  </Animated.View>
);
