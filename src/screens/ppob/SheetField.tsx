/*
 * A box that looks like a form field and opens a selection sheet. The field owns whether the sheet
 * is open; the choice belongs to the parent, which gets it through `onSelect` and hands it back as
 * `choice`. What the field doesn't use itself goes on to the sheet unchanged.
 */
import { type ComponentProps, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { boxLook, Icon, ListSelectionSheet, type SheetItemText, Text, useIsTextLarge } from '@/components/kit';
import { greys } from '@/theme/greys';
import { look } from './look';

/**
 * `visible` and `onClose` are taken out because the field sets them itself; a caller's value would
 * override its own through the spread.
 */
type Props<Item> = Omit<ComponentProps<typeof ListSelectionSheet<Item>>, 'visible' | 'onClose'> & {
  /** What the box says of the choice. */
  choice?: SheetItemText;
  price?: string;
  placeholder?: string;
  disabled?: boolean;
  /**
   * Also the default of `disabled`, so a loading field can't be opened unless the caller passes
   * `disabled` explicitly. `isLoading` must stay ahead of `disabled` in the parameters, as a
   * default can read only what was bound before it.
   */
  isLoading?: boolean;
};

/** Shows what is chosen, and opens the sheet with all that can be. */
export function SheetField<Item>({
  choice,
  price,
  placeholder,
  isLoading = false,
  disabled = isLoading,
  onSelect,
  ...sheet
}: Props<Item>) {
  // With large text the row styles become `false`, which React Native ignores, and the price moves
  // from beside the choice to below it.
  const isTextLarge = useIsTextLarge();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.box, pressed && styles.pressed]}
      >
        <View style={[styles.fill, !isTextLarge && styles.row]}>
          <View style={!isTextLarge && styles.fill}>
            {choice ? (
              <Text style={styles.primary}>{choice.primary}</Text>
            ) : (
              <Text style={styles.placeholder}>{placeholder}</Text>
            )}
            {choice?.secondary ? (
              <Text numberOfLines={choice.secondaryLines} style={styles.secondary}>
                {choice.secondary}
              </Text>
            ) : null}
          </View>
          {price && <Text style={styles.price}>{price}</Text>}
        </View>
        {isLoading ? (
          <ActivityIndicator aria-hidden color={look.accent} />
        ) : (
          <Icon name="chevron-down" color={greys.muted} />
        )}
      </Pressable>
      <ListSelectionSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onSelect={(item, position) => {
          // The parent hears of the choice before the sheet closes. Should `onSelect` throw, the
          // sheet stays open.
          onSelect(item, position);
          setIsOpen(false);
        }}
        headerIconColor={look.accent}
        headerIconBackgroundColor={look.tint}
        itemIconColor={look.accent}
        itemIconBackgroundColor={look.tint}
        {...sheet}
      />
    </>
  );
}

/**
 * `boxLook` is spread first, so the values after it win over its own.
 */
const styles = StyleSheet.create({
  box: {
    ...boxLook,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingRight: 16,
  },
  pressed: { opacity: 0.7 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  primary: { fontSize: 16, fontWeight: '600', color: greys.title },
  secondary: { fontSize: 13, color: greys.muted },
  placeholder: { fontSize: 16, color: greys.muted },
  price: { fontSize: 15, fontWeight: '700', color: look.accent },
});
