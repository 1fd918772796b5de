import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { hexToRgba } from '@/utils/color';

/** Parts of the height, downwards, each with the opacity there. */
export type Stops = readonly (readonly [at: number, opacity: number])[];

type Props = { color: string; stops: Stops; style?: StyleProp<ViewStyle> };

/** One colour that grows stronger or fainter from the top to the bottom. */
export const Ramp = ({ color, stops, style = StyleSheet.absoluteFill }: Props) => (
  <LinearGradient
    colors={stops.map(([, opacity]) => hexToRgba(color, opacity)) as [string, string]}
    locations={stops.map(([at]) => at) as [number, number]}
    style={style}
  />
);
