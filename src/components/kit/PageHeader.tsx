/*
 * Draws the top of a page: a back arrow, a title with an optional subtitle, actions at the right
 * and room for more underneath. The texts take the width that the arrow and the actions leave, so
 * a long title wraps and doesn't push the actions off the row. It keeps no state: what it shows
 * comes from the page.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { titleFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { Icon } from './Icon';

export type PageHeaderProps = {
  title: string;
  subtitle?: string;
  onBack?: () => void;
  rightActions?: ReactNode;
  /** Under the title, at full width. */
  bottom?: ReactNode;
};

/**
 * Without `bottom` the header adds 20 of padding under its row. With it that padding is gone, so
 * `bottom` has to bring its own distance from the border line.
 */
export const PageHeader = ({ title, subtitle, onBack, rightActions, bottom }: PageHeaderProps) => (
  <View style={[styles.header, !bottom && styles.closed]}>
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label="Kembali"
        hitSlop={8}
        onPress={onBack}
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      >
        <Icon name="arrow-left" size={24} color={greys.title} />
      </Pressable>
      <View style={styles.texts}>
        <Text
          role="heading"
          maxFontSizeMultiplier={titleFontLimit}
          style={[styles.title, subtitle ? styles.spaced : null]}
        >
          {title}
        </Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      {rightActions && <View style={styles.actions}>{rightActions}</View>}
    </View>
    {bottom}
  </View>
);

/**
 * The arrow is 24 wide, with 4 of padding and 8 of `hitSlop` on each side: 24 + 8 + 16 = 48 to
 * press.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingTop: 16,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#F0F0F0',
    backgroundColor: '#FFFFFF',
  },
  closed: { paddingBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { marginRight: 12, padding: 4 },
  pressed: { opacity: 0.5 },
  texts: { flex: 1 },
  title: { fontSize: 24, fontWeight: 'bold', color: greys.title },
  spaced: { marginBottom: 2 },
  subtitle: { fontSize: 13, color: greys.label },
  actions: { flexDirection: 'row', alignItems: 'center' },
});
