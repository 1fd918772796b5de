/*
 * Lays out a full-screen scanner: the camera picture at the back, the aiming frame over it, and a
 * header and a foot on top. What is shown at the back depends on the permission and on whether the
 * camera has failed. What the camera reads goes straight to the caller's onRead; this component
 * neither checks nor stores it, and it doesn't close itself. The caller also asks for the
 * permission and passes the answer in.
 */
import { type ComponentProps, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CodeCamera } from '@/platform/CodeCamera';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { FocusedStatusBar } from '../FocusedStatusBar';
import { CloseButton } from '../kit/CloseButton';
import { type GlyphName, Icon } from '../kit/Icon';
import { Text } from '../Text';
import { AimingFrame } from './AimingFrame';

/**
 * The type of onRead is taken from the camera component, so the two can't drift apart.
 */
type Props = Pick<ComponentProps<typeof CodeCamera>, 'onRead'> & {
  title: string;
  /** What to aim at. */
  hint: string;
  /** Whether the camera may be used: nothing until the user has answered. */
  isAllowed?: boolean;
  /** Said where there is no picture. */
  noCamera: string;
  /** For whom there is nothing to scan. */
  otherWay: { icon: GlyphName; label: string; onPress: () => void };
  /**
   * Called by the close button alone; a caller that wants to close after a read does so in onRead.
   */
  onClose: () => void;
};

/** Fills a page, or a layer over one, with what the camera sees. */
export function CodeScanner({ title, hint, isAllowed, noCamera, otherWay, onRead, onClose }: Props) {
  // Keeps the foot above the system's bar: an inset of 34 puts it at 50, while an inset of 0 still
  // leaves 40.
  const { bottom } = useSafeAreaInsets();
  // Once set, it stays so until the component is mounted anew: the camera is taken away and the
  // notice takes its place. While isAllowed is undefined neither is shown, only the black page, so
  // the notice doesn't flash up before the user has answered.
  const [hasFailed, setHasFailed] = useState(false);
  return (
    <View style={styles.page}>
      <FocusedStatusBar style="light" />
      {isAllowed && !hasFailed && <CodeCamera onRead={onRead} onFailure={() => setHasFailed(true)} />}
      {(isAllowed === false || hasFailed) && (
        <View style={styles.noCamera}>
          <Icon name="camera-off" size={48} color={greys.mark} />
          <Text style={styles.noCameraText}>{noCamera}</Text>
        </View>
      )}
      <AimingFrame />
      <View style={styles.header}>
        <CloseButton onPress={onClose} color={colors.white} backgroundColor="rgba(255, 255, 255, 0.2)" />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={styles.balance} />
      </View>
      <View style={[styles.foot, { bottom: Math.max(40, bottom + 16) }]}>
        <Text style={styles.hint}>{hint}</Text>
        <Pressable
          role="button"
          onPress={otherWay.onPress}
          style={({ pressed }) => [styles.otherWay, pressed && styles.pressed]}
        >
          <Icon name={otherWay.icon} size={20} color={greys.title} />
          <Text style={styles.otherWayText}>{otherWay.label}</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The notice fills the page but comes before the header and the foot, so closing and the other way
 * remain within reach without a camera.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  noCamera: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 70,
    backgroundColor: '#1F2937',
  },
  noCameraText: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: greys.line },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 50,
    paddingBottom: 14,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  pressed: { opacity: 0.7 },
  title: { flex: 1, fontSize: 17, fontWeight: '600', textAlign: 'center', color: colors.white },
  /** As wide as the button on the other side. */
  balance: { width: 36 },
  foot: { position: 'absolute', left: 20, right: 20, alignItems: 'center', gap: 16 },
  hint: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 18,
    overflow: 'hidden',
    fontSize: 13,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  otherWay: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50,
    paddingHorizontal: 22,
    borderRadius: 25,
    backgroundColor: colors.white,
  },
  otherWayText: { fontSize: 15, fontWeight: '600', color: greys.title },
});
