/*
 * Draws a button as a square tile with an icon above a label of one line. Two flags decide on its
 * look, `primary` and `disabled`, and icon and label always share one colour.
 */
import { StyleSheet } from 'react-native';
import { type GlyphName, Icon, StyledButton, Text } from '@/components/kit';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { look } from './look';

type Props = { icon: GlyphName; label: string; primary?: boolean; disabled?: boolean; onPress: () => void };

/** A square tile. Three of them share a row. */
export function ActionButton({ icon, label, primary = false, disabled = false, onPress }: Props) {
  // Disabled goes before primary, so a tile with both flags is grey. The style list below follows
  // the same order, as later entries win: `disabled` covers the primary fill and edge, and
  // `dashed` is added only when both flags are set.
  const color = disabled ? greys.hint : primary ? look.blue : greys.text;
  return (
    <StyledButton
      disabled={disabled}
      rippleColor="#1565C022"
      onPress={onPress}
      style={[
        styles.tile,
        primary && styles.primary,
        disabled && styles.disabled,
        disabled && primary && styles.dashed,
      ]}
    >
      <Icon name={icon} size={28} color={color} />
      <Text numberOfLines={1} maxFontSizeMultiplier={columnFontLimit} style={[styles.label, { color }]}>
        {label}
      </Text>
    </StyledButton>
  );
}

/**
 * `flex: 1` shares the row's width evenly and the aspect ratio makes the height follow it, up to
 * 120.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    flexDirection: 'column',
    gap: 6,
    aspectRatio: 1,
    maxHeight: 120,
    padding: 2,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 16,
    backgroundColor: '#F9FAFB',
  },
  primary: { borderColor: '#BBDEFB', backgroundColor: look.tint },
  disabled: { borderColor: greys.line, backgroundColor: greys.fill },
  dashed: { borderStyle: 'dashed', borderColor: greys.mark },
  label: { fontSize: 12, fontWeight: '600', letterSpacing: -0.3 },
});
