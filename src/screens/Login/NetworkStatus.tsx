/*
 * Draws a card that works as one large switch between the public and the local network. The choice
 * lives in the app store, not here: a press writes the opposite value there, and the card redraws
 * once the store answers. Colours, icons and texts follow from that one boolean through two fixed
 * looks, while the thumb's position follows it through a spring.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { useApp } from '@/context';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { livelySpring } from '@/theme/motion';

/**
 * Has the same keys as the local look, since the card reads either one without checking which it
 * holds.
 */
const publicLook = {
  icon: 'web',
  thumbIcon: 'earth',
  text: 'Public Network',
  label: 'Public',
  color: '#2563EB',
  dot: '#10B981',
  fill: '#DBEAFE',
  edge: '#60A5FA',
} as const;

/**
 * The dot takes the same amber as the icon here, whereas the public look gives it a green of its
 * own.
 */
const localLook = {
  icon: 'ethernet-cable',
  thumbIcon: 'home',
  text: 'Local Network',
  label: 'Local',
  color: '#F59E0B',
  dot: '#F59E0B',
  fill: '#FEF3C7',
  edge: '#FCD34D',
} as const;

/** The track's inner width less the thumb's. */
const TRAVEL = 24;

/** Whether the phone reaches the site over the internet or over the site's own network. */
export function NetworkStatus() {
  // A value not yet set counts as false, so the card then shows the local look and aria-checked
  // still gets a real boolean.
  const isPublicNetwork = Boolean(useApp((app) => app.isPublicNetwork));
  const setNetwork = useApp((app) => app.setNetwork);
  // Negates the value seen by this render, so a press on the local look asks for public and the
  // other way round.
  const handleToggle = () => setNetwork(!isPublicNetwork);
  const look = isPublicNetwork ? publicLook : localLook;

  // The track is 56 wide; less 2 of border and 2 of padding on both sides it has 48 inside, and
  // the 24 wide thumb leaves 24 to travel. A change to any of these sizes in the styles must be
  // carried over to TRAVEL.
  const place = isPublicNetwork ? TRAVEL : 0;
  // Starts at the current place, so the thumb does not slide in when the card first appears.
  const offset = useSharedValue(place);
  // Moves the thumb after the store's value has changed, whoever changed it, and not from the
  // press itself.
  useEffect(() => offset.set(withSpring(place, livelySpring)), [place, offset]);
  // Reads the shared value inside the animated style, so the frames of the spring move the thumb
  // without rendering the component again.
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <Pressable
      role="switch"
      aria-label="Public Network"
      aria-checked={isPublicNetwork}
      onPress={handleToggle}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={[styles.circle, { backgroundColor: look.fill }]}>
        <Icon name={look.icon} size={22} color={look.color} />
      </View>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={columnFontLimit} style={styles.title}>
          Network Type
        </Text>
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: look.dot }]} />
          <Text maxFontSizeMultiplier={columnFontLimit} style={styles.text}>
            {look.text}
          </Text>
        </View>
      </View>
      <View style={styles.choice}>
        <View style={[styles.track, { backgroundColor: look.fill, borderColor: look.edge }]}>
          <Animated.View style={[styles.thumb, { backgroundColor: look.color }, sliding]}>
            <Icon name={look.thumbIcon} size={14} color="#FFFFFF" />
          </Animated.View>
        </View>
        <Text style={[styles.label, { color: look.color }]}>{look.label}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.05)',
  },
  pressed: { opacity: 0.85 },
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 15, fontWeight: '600', color: '#111827' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { flexShrink: 1, fontSize: 13, color: greys.muted },
  choice: { alignItems: 'center', gap: 4 },
  track: { width: 56, height: 32, padding: 2, borderWidth: 2, borderRadius: 16 },
  thumb: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 10, fontWeight: '700', letterSpacing: 0.5, textTransform: 'uppercase' },
});
