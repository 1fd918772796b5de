/*
 * Provides the header of the waiting receipts and the round icon buttons in it. The bar keeps no
 * state: `isSelecting` picks the colours, the status band and the icon of the first button, while
 * `onLeave` is what that button does in either case. The caller therefore passes a different
 * `onLeave` for each.
 */
import type { PropsWithChildren } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, StatusBand, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type ActionProps = { icon: GlyphName; label: string; color?: ColorValue; onPress: () => void };

/**
 * An icon alone says nothing to a screen reader, so the label is required and becomes the button's
 * name. The dark default colour suits the white bar; on the blue one a light colour has to be
 * passed.
 */
export const Action = ({ icon, label, color = greys.title, onPress }: ActionProps) => (
  <StyledButton aria-label={label} rippleColor={colors.almostTransparentBlack} onPress={onPress} style={styles.action}>
    <Icon name={icon} size={24} color={color} />
  </StyledButton>
);

type Props = PropsWithChildren<{ title: string; isSelecting: boolean; onLeave: () => void }>;

/** The page's header. While something is selected, it is white, and its first action ends that. Others are its children. */
export const ActionBar = ({ title, isSelecting, onLeave, children }: Props) => (
  <View style={[styles.bar, isSelecting && styles.selecting]}>
    {isSelecting ? <StatusBand color="#95a5a6" style="dark" /> : <StatusBand color={DARK_BLUE} />}
    {isSelecting ? (
      <Action icon="close" label="Batal pilih" onPress={onLeave} />
    ) : (
      <Action icon="chevron-left" label="Kembali" color={colors.white} onPress={onLeave} />
    )}
    <Text role="heading" style={[styles.title, isSelecting && styles.count]}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * The components above read it only when they render, by which time the module has run. The styles
 * below read it at once, so it has to stand before them.
 */
const DARK_BLUE = '#0F4C75';

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingHorizontal: 4,
    backgroundColor: DARK_BLUE,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  selecting: { backgroundColor: colors.white },
  action: { width: 48, height: 48, borderRadius: 24 },
  title: { flex: 1, fontSize: 17, lineHeight: 22, fontWeight: '600', color: colors.white },
  count: { color: greys.title },
});
