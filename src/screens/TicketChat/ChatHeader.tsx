/*
 * Draws the top bar of a ticket's chat: the way back, the title over the status, and a button to
 * close the ticket. It holds no state; what the user presses goes straight to the callbacks.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import { titleFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

/**
 * The status is shown as it comes and decides nothing. Whether the ticket looks open hangs on
 * onClose alone, so the caller has to keep the two in step.
 */
type Props = {
  title: string;
  status: string;
  onBack: () => void;
  /** Closes the ticket. Without it there is nothing left to close. */
  onClose?: () => void;
};

/**
 * With onClose the status turns green and the close button appears; without it the status stays
 * grey, and the texts take up the freed width.
 */
export const ChatHeader = ({ title, status, onBack, onClose }: Props) => (
  <View style={styles.header}>
    <Pressable
      role="button"
      aria-label="Kembali"
      onPress={onBack}
      style={({ pressed }) => [styles.back, pressed && styles.pressed]}
    >
      <Icon name="arrow-left" size={24} color={greys.title} />
    </Pressable>
    <View style={styles.glyph}>
      <Icon name="help" size={24} color={tailwindColors.green700} />
    </View>
    <View style={styles.texts}>
      <Text role="heading" numberOfLines={1} maxFontSizeMultiplier={titleFontLimit} style={styles.title}>
        {title}
      </Text>
      <Text maxFontSizeMultiplier={titleFontLimit} style={[styles.status, onClose && styles.active]}>
        {status}
      </Text>
    </View>
    {onClose && (
      <Pressable role="button" onPress={onClose} style={({ pressed }) => [styles.close, pressed && styles.pressed]}>
        <Text maxFontSizeMultiplier={titleFontLimit} style={styles.closeText}>
          Tutup
        </Text>
      </Pressable>
    )}
  </View>
);

/**
 * The height is a minimum, so larger text can stretch the bar, up to titleFontLimit. The back
 * button keeps 44 by 44 to be easy to hit, and its margin of -6 narrows the gap of 10 to 4, which
 * keeps the arrow near the glyph. The texts take the width that is left, so a long title is cut to
 * its one line before it can push the close button out.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 64,
    paddingVertical: 8,
    paddingRight: 16,
    paddingLeft: 6,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
  },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginRight: -6 },
  pressed: { opacity: 0.5 },
  glyph: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: tailwindColors.green100,
  },
  texts: { flex: 1 },
  title: { fontSize: 16, fontWeight: '700', color: greys.title },
  status: { fontSize: 13, color: greys.label },
  active: { color: tailwindColors.green700 },
  close: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#FCA5A5',
    borderRadius: 22,
  },
  closeText: { fontSize: 14, fontWeight: '600', color: '#B91C1C' },
});
