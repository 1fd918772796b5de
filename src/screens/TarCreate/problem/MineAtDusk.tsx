/*
 * Draws a wide evening landscape as one decorative vector picture, hidden from screen readers.
 * Later shapes cover earlier ones, so the order runs from the sky over the sun to the nearest
 * terrace.
 */
import { StyleSheet } from 'react-native';
import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** The terraces of an open pit in the evening, with a truck on its way up. Narrow windows see the middle. */
export const MineAtDusk = () => (
  <Svg aria-hidden viewBox="0 0 1200 240" preserveAspectRatio="xMidYMax slice" style={styles.picture}>
    <Defs>
      <LinearGradient id="dusk" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#FFFFFF" />
        <Stop offset="0.75" stopColor="#FBD0A6" />
      </LinearGradient>
    </Defs>
    <Rect width={1200} height={240} fill="url(#dusk)" />
    <Circle cx={640} cy={116} r={30} fill="#FF9F5A" />
    <Path fill="#E3A383" d="M0 84h440l10 14h44l10 14h40l10 14h92l10-14h40l10-14h44l10-14H1200V240H0Z" />
    <Path fill="#B9746A" d="M0 118h424l12 16h46l12 16h46l12 16h112l12-16h46l12-16h46l12-16H1200V240H0Z" />
    <Path fill="#7D5160" d="M0 154h464l14 18h44l14 18h150l14-18h60l14-18H1200V240H0Z" />
    <Path fill="#453650" d="M0 196h500l16 18h190l16-18H1200V240H0Z" />
    <Path fill="#453650" d="M712 160h9l3-9h28l-5 16h-3a5 5 0 0 1-10 0h-9a5 5 0 0 1-10 0h-5Z" />
  </Svg>
);

/**
 * On a window 360 wide and at full height the scale is 1, so x 420 to 780 shows, truck included.
 * The height may shrink when space is short.
 */
const styles = StyleSheet.create({ picture: { width: '100%', height: 240, flexShrink: 1 } });
