/*
 * Centres an avatar, a fixed heading, the caller's welcome message and a hint in the space the
 * parent gives. It holds no state: text and animation both come in as props, and the animated
 * style is merged last, so it wins over the page style where they overlap.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon, Text } from '@/components/kit';
import { palette } from '../palette';

/**
 * The style type is taken from Animated.View's own prop, so an animated style fits here where a
 * plain ViewStyle type might refuse it.
 */
type Props = {
  welcomeMessage: string;
  /** Its opacity. */
  animatedStyle: ComponentProps<typeof Animated.View>['style'];
};

/** Fills the page until something has been asked. */
export const WelcomeEmpty = ({ welcomeMessage, animatedStyle }: Props) => (
  <Animated.View style={[styles.page, animatedStyle]}>
    <View style={styles.avatar}>
      <Icon name="headset" size={50} color={palette.white} />
    </View>
    <Text role="heading" aria-level={1} style={styles.title}>
      Chat Support
    </Text>
    <Text style={styles.welcome}>{welcomeMessage}</Text>
    <Text style={styles.hint}>Tanyakan apa saja terkait HCGA</Text>
  </Animated.View>
);

/**
 * The avatar's radius is half its side, 48 of 96, which makes the square a circle; change the two
 * together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 36 },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 96,
    height: 96,
    marginBottom: 20,
    borderRadius: 48,
    backgroundColor: palette.accent,
  },
  title: { marginBottom: 8, fontSize: 22, fontWeight: '700', textAlign: 'center', color: palette.text },
  welcome: { marginBottom: 12, fontSize: 16, lineHeight: 24, textAlign: 'center', color: palette.secondary },
  hint: { fontSize: 14, textAlign: 'center', color: palette.muted },
});
