import type { ReactNode } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { cardShadow } from '@/theme/cardShadow';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { Text } from '../Text';
import { type GlyphName, Icon } from './Icon';

export type MenuItem = {
  /** Unique within its list. */
  id?: string;
  label: string;
  /** What a screen reader says, where the icon tells more than the texts. */
  name?: string;
  labelColor?: ColorValue;
  description?: string;
  icon?: GlyphName;
  /** In place of the glyph. */
  iconImage?: ImageSourcePropType;
  iconColor?: ColorValue;
  iconBackgroundColor?: ColorValue;
  onPress?: () => void;
  /** A switch or the like in place of the chevron. The rest of the row then works like its label. */
  control?: ReactNode;
  /** Anything but `true` hides the entry. */
  show?: boolean;
};

type Props<Item> = {
  items: readonly Item[];
  iconBackgroundColor?: ColorValue;
  iconColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
  /** In place of the chevron. */
  renderTrailing?: (item: Item) => ReactNode;
  /** In place of the entries' own `onPress`. */
  onItemPress?: (item: Item) => void;
};

/** One white card with a row for each visible entry. */
export function MenuList<Item extends MenuItem>({ items, containerStyle, ...row }: Props<Item>) {
  const visible = items.filter((item) => item.show === true);
  return (
    <View style={[menuCard, containerStyle]}>
      {visible.map((item, position) => (
        <MenuRow key={item.id || position} {...row} item={item} isLast={position === visible.length - 1} />
      ))}
    </View>
  );
}

type RowProps<Item> = Omit<Props<Item>, 'items' | 'containerStyle'> & { item: Item; isLast: boolean };

/** For a `List`, which draws what is near the window alone. `menuCard` is the ground under all of them. */
export function MenuRow<Item extends MenuItem>({
  item,
  isLast,
  iconBackgroundColor = '#F0F7FF',
  iconColor = '#2196F3',
  renderTrailing,
  onItemPress,
}: RowProps<Item>) {
  return (
    <View style={[styles.row, !isLast && styles.divided]}>
      <Pressable
        {...(item.control ? { accessible: false, tabIndex: -1 } : { role: 'button' })}
        aria-label={item.name}
        onPress={() => (onItemPress ? onItemPress(item) : item.onPress?.())}
        style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
      >
        <View style={[styles.tile, { backgroundColor: item.iconBackgroundColor ?? iconBackgroundColor }]}>
          {item.iconImage ? (
            <Image source={item.iconImage} resizeMode="contain" style={styles.picture} />
          ) : (
            item.icon && <Icon name={item.icon} color={item.iconColor ?? iconColor} />
          )}
        </View>
        <View style={styles.texts}>
          <Text
            maxFontSizeMultiplier={item.control ? columnFontLimit : undefined}
            style={[
              styles.label,
              item.description ? styles.spaced : null,
              item.labelColor !== undefined && { color: item.labelColor },
            ]}
          >
            {item.label}
          </Text>
          {item.description ? <Text style={styles.description}>{item.description}</Text> : null}
        </View>
        {!item.control && (renderTrailing ? renderTrailing(item) : <Icon name="chevron-right" color={greys.mark} />)}
      </Pressable>
      {item.control && <View style={styles.control}>{item.control}</View>}
    </View>
  );
}

export const menuCard = {
  overflow: 'hidden',
  borderRadius: 16,
  backgroundColor: '#FFFFFF',
  boxShadow: cardShadow,
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  divided: { borderBottomWidth: 1, borderBottomColor: greys.fill },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 16 },
  pressed: { opacity: 0.6 },
  tile: {
    width: 40,
    height: 40,
    marginRight: 16,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: 28, height: 28 },
  texts: { flex: 1 },
  label: { fontSize: 15, fontWeight: '500', color: greys.title },
  spaced: { marginBottom: 2 },
  control: { paddingRight: 16 },
  description: { fontSize: 12, color: greys.label },
});
