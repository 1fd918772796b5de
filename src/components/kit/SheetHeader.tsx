/*
 * Lays out the top row of a sheet: an optional icon in a coloured circle, the title with an
 * optional subtitle, and the closing button at the far end. It only reports the press; the caller
 * has to hide the sheet.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { CloseButton } from './CloseButton';
import { type GlyphName, Icon } from './Icon';

type Props = {
  /**
   * Without it the circle is left out too, and both colours below have no effect.
   */
  icon?: GlyphName;
  color?: ColorValue;
  /**
   * Of the circle behind the icon, not of the header.
   */
  backgroundColor?: ColorValue;
  title: string;
  subtitle?: string;
  /** A letter in place of the cross. */
  closeLetter?: string;
  onClose: () => void;
};

/** Says what a sheet is for, and closes it. */
export const SheetHeader = ({ icon, color, backgroundColor, title, subtitle, closeLetter, onClose }: Props) => (
  <View style={styles.header}>
    {icon && (
      <View style={[styles.circle, { backgroundColor }]}>
        <Icon name={icon} size={24} color={color} />
      </View>
    )}
    <View style={styles.texts}>
      <Text
        role="heading"
        maxFontSizeMultiplier={1.4} // a long word has to fit beside the cross
        style={styles.title}
      >
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
    <CloseButton letter={closeLetter} onPress={onClose} />
  </View>
);

/**
 * `texts` takes the width that the circle and the button leave, which keeps the button at the edge
 * however short the title is.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 8,
  },
  circle: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 18, fontWeight: '700', color: '#111827' },
  subtitle: { fontSize: 13, color: greys.muted },
});
