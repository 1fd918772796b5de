import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, List, Overlay, pressFeedback, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props<Item> = {
  visible: boolean;
  title: string;
  items: Item[];
  /** The text that has narrowed the items. */
  search?: string;
  labelOf: (item: Item) => string;
  describe?: (item: Item) => string;
  onChoose: (item: Item) => void;
  onClose: () => void;
  /** Between the title and the choices. */
  children?: ReactNode;
  /** Under the choices. */
  foot?: ReactNode;
  notice?: ReactNode;
};

/** Choices in the middle of the page. A tap beside them, or the back button, leaves things as they were. */
export const ChoiceDialog = <Item,>({ items, labelOf, describe, onChoose, children, foot, ...dialog }: Props<Item>) => {
  const { visible, title, search, onClose, notice } = dialog;
  return (
    <Overlay
      visible={visible}
      label={title}
      onClose={onClose}
      onBackdropPress={onClose}
      notice={notice}
      style={styles.card}
    >
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {children}
      <List
        data={items}
        search={search}
        keyExtractor={(_, position) => String(position)} // a server may name somebody twice, and a row keeps nothing
        renderItem={({ item }) => (
          <Row item={item} label={labelOf(item)} description={describe?.(item)} onChoose={onChoose} />
        )}
        initialNumToRender={16} // a screen full, so that the card opens at its height
        keyboardShouldPersistTaps="handled"
        tabIndex={undefined} // the keyboard goes to the choices themselves
        style={styles.choices}
      />
      {foot}
    </Overlay>
  );
};

type RowProps<Item> = { item: Item; label: string; description?: string; onChoose: (item: Item) => void };

const ItemRow = <Item,>({ item, label, description, onChoose }: RowProps<Item>) => (
  <Pressable role="button" onPress={() => onChoose(item)} {...pressFeedback(greys.line, styles.choice)}>
    <View style={styles.texts}>
      <Text style={styles.label}>{label}</Text>
      {description !== undefined && <Text style={styles.description}>{description}</Text>}
    </View>
    <Icon name="chevron-right" size={24} color={greys.mark} />
  </Pressable>
);
const Row = memo(ItemRow) as typeof ItemRow;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    flexShrink: 1,
    width: '90%',
    maxWidth: 440,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  title: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    fontSize: 18,
    fontWeight: '700',
    color: greys.title,
  },
  choices: { flexGrow: 0, flexShrink: 1 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  texts: { flex: 1 },
  label: { fontSize: 15, color: greys.title },
  description: { fontSize: 13, color: greys.muted },
});
