/*
 * Fills its parent with a photo under two gradients, one running downwards and one from left to
 * right.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

/**
 * The last two digits are the alpha: 45% at the ends, 20% next, none in the middle. The corners
 * get both gradients and are darkest.
 */
const shades = ['#00000073', '#00000033', '#00000000', '#00000000', '#00000033', '#00000073'] as const;
const stops = [0, 0.2, 0.4, 0.6, 0.8, 1] as const;

/** The mine at dawn, darkened towards its edges. */
export const SplashBackground = () => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    <Image source={require('@/assets/image/splash.jpg')} contentFit="cover" style={StyleSheet.absoluteFill} />
    <LinearGradient colors={shades} locations={stops} style={StyleSheet.absoluteFill} />
    <LinearGradient
      colors={shades}
      locations={stops}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  </View>
);
