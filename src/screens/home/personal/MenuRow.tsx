/*
 * Draws one white card with a tinted icon tile, a title and an optional description, and reports a
 * tap through `onPress`. Without a `control` the pressable part has the role of a button and ends
 * in a chevron. With one, that part is no accessibility element or tab stop of its own, so that
 * the control is the one that keyboard and screen reader users operate.
 */
import type { ReactNode } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';

type Props = {
  icon: GlyphName;
  iconColor: ColorValue;
  iconBackgroundColor: ColorValue;
  title: string;
  titleColor?: ColorValue;
  description?: string;
  onPress: () => void;
  /** In place of the chevron. The texts beside it then work like its label. */
  control?: ReactNode;
};

/**
 * `control` is a sibling of the Pressable and not its child, so a touch on it does not also fire
 * `onPress`. The pressable part takes the width that the control leaves; its right padding is 0
 * because the card already keeps 16 free at that end.
 */
export const MenuRow = ({
  icon,
  iconColor,
  iconBackgroundColor,
  title,
  titleColor = '#1A1A1A',
  description,
  onPress,
  control,
}: Props) => (
  <View style={styles.card}>
    <Pressable
      {...(control ? { accessible: false, tabIndex: -1 } : { role: 'button' })}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.tile, { backgroundColor: iconBackgroundColor }]}>
        <Icon name={icon} size={24} color={iconColor} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: titleColor }]}>{title}</Text>
        {description ? <Text style={styles.description}>{description}</Text> : null}
      </View>
      {!control && <Icon name="chevron-right" size={24} color="#BDBDBD" />}
    </Pressable>
    {control}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingRight: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.05)',
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 72, padding: 16, paddingRight: 0 },
  pressed: { opacity: 0.6 },
  tile: { width: 40, height: 40, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 15, fontWeight: '500' },
  description: { marginTop: 2, fontSize: 12, color: '#757575' },
});
